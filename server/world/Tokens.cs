using System.Security.Cryptography;
using System.Text;

namespace Quorvale.Server;

// Maps login tokens to players. Only hashes are stored, so the data on disk can't be used to log in.
sealed class Tokens(World world)
{
    readonly Dictionary<string, string> owners = world
        .Players.All.SelectMany(player => player.Tokens, (player, token) => (token, player.Key))
        .ToDictionary();

    public string Issue(Player player)
    {
        string token = RandomNumberGenerator.GetHexString(48, lowercase: true);
        string fingerprint = Fingerprint(token);
        player.Tokens.Add(fingerprint);
        owners[fingerprint] = player.Key;
        return token;
    }

    public Player? Owner(string token) =>
        owners.TryGetValue(Fingerprint(token), out string? key) && world.Players.Find(key) != null ? world.Players.Open(key) : null;

    static string Fingerprint(string token) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(token)));
}
