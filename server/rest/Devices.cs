using System.Security.Cryptography;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Links an account to another device: one device shows a code, and the other sends it.
sealed class Devices(World world)
{
    const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    readonly Dictionary<string, string> codes = [];

    public LinkResponses CreateCode(Call call)
    {
        string code = RandomNumberGenerator.GetString(Letters, 8);
        codes[code] = call.Me.Key;
        world.Later(600, () => codes.Remove(code));
        return new() { Code = code };
    }

    public SignupResponse UseCode(Call call)
    {
        if (!codes.Remove(call["code"].Trim().ToUpperInvariant(), out string? key))
            throw new Refusal("This code is not valid");
        return new() { Token = world.Tokens.Issue(world.Players.Open(key)) };
    }
}
