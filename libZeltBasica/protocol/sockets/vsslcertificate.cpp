/*
 * Converts between the strings and numbers of scripts and the types of QSslCertificate, which does
 * the actual work.
 */
#include "vsslcertificate.h"
#include "protocol/sockets/vcsslinfo.h"
#include <QCryptographicHash>

QString VSslCertificate::digest(int nAlgorithm) const
{
    // QCryptographicHash ends the program if the number is unknown.
    if (nAlgorithm < QCryptographicHash::Md4 || nAlgorithm > QCryptographicHash::Keccak_512)
        return QString();
    // An unknown number has already returned a null string, so the cast is valid here.
    return VCSslInfo::fingerPrintify(m_certificado.digest(QCryptographicHash::Algorithm(nAlgorithm)));
}

QStringList VSslCertificate::issuerInfo(QString szAttribute) const
{
    return m_certificado.issuerInfo(szAttribute.toLatin1());
}

QStringList VSslCertificate::subjectInfo(QString szAttribute) const
{
    return m_certificado.subjectInfo(szAttribute.toLatin1());
}

QString VSslCertificate::serialNumber() const
{
    // Read as a C string, so the text ends at the first null byte.
    return QString::fromLatin1(m_certificado.serialNumber().constData());
}

QString VSslCertificate::version() const
{
    return QString::fromLatin1(m_certificado.version().constData());
}
