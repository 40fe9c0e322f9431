// The window in which a fight is composed.
public sealed class SandboxWindow : MatchWindow;
