using System.Security.Authentication;

namespace Engine;

/// <summary>A server's certificate was refused. The message tells players why; it is English and has to be translated.</summary>
public sealed class CertificateException(string message) : AuthenticationException(message);
