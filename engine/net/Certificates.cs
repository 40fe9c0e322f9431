/*
 * Serves as the validation callback of Http's TLS handshakes: Check returns true if the system
 * found no error and otherwise throws what Refusal builds. Http then takes that exception out of
 * the failed handshake's error, so its message reaches the answer.
 */
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;

namespace Engine;

// Says in plain words why a server's certificate is refused. What is accepted is the system's decision.
static class Certificates
{
    public static bool Check(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors) =>
        errors == SslPolicyErrors.None ? true : throw Refusal(chain, errors);

    static CertificateException Refusal(X509Chain? chain, SslPolicyErrors errors)
    {
        // The first match decides the message: a certificate that is expired and also has the
        // wrong name is reported for its name.
        if (errors.HasFlag(SslPolicyErrors.RemoteCertificateNameMismatch))
            return new CertificateException("The server's certificate is for another address.");
        if (Has(X509ChainStatusFlags.NotTimeValid))
            return new CertificateException("The server's certificate has expired, or this computer's clock is wrong.");
        if (Has(X509ChainStatusFlags.UntrustedRoot) || Has(X509ChainStatusFlags.PartialChain))
            return new CertificateException("This computer does not trust the server's certificate.");
        return new CertificateException("The server's certificate is not valid.");

        // False without a chain, which leads to the general message.
        bool Has(X509ChainStatusFlags fault) => chain?.ChainStatus.Any(status => status.Status.HasFlag(fault)) == true;
    }
}
