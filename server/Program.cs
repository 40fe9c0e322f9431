namespace Quorvale.Server;

static class Program
{
    static void Main() { }
}
