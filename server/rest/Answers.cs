/*
 * Builds the plain success answers anew at each access, so callers share no instance.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

static class Answers
{
    public static StatusResponse Done => new() { Success = true };

    public static SuccessResponse Okay => new() { _Response = "ok" };
}
