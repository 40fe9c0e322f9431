namespace Quorvale.Desktop;

static class Program
{
    static void Main() { }
}
