namespace Engine;

/// <summary>The result of a request: status and text if a response arrived, otherwise the error.</summary>
public readonly record struct HttpAnswer(HttpEnd End, int Status = 0, string Text = "", Exception? Error = null);
