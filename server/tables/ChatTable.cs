namespace Quorvale.Server;

// What the simulated players say in the social hall: talks among themselves, and answers to a player.
sealed record ChatTable(List<List<ChatLine>> Talks, List<ChatAnswer> Answers);

// `Who` is a player's key.
sealed record ChatLine(string Who, string Says);

// The lines that answer a message with one of the words. The table's last entry has no words and answers everything else.
sealed record ChatAnswer(List<string> To, List<ChatLine> Lines);
