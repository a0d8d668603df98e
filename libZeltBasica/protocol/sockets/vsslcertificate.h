/*
 * Makes a QSslCertificate readable from scripts, which can call the invokable methods of a
 * QObject. The object keeps its own copy and has no method that changes it, so the results don't
 * depend on the original's lifetime.
 */
#pragma once
#include <QDateTime>
#include <QObject>
#include <QSslCertificate>
#include <QStringList>

// A certificate, for scripts.
class VSslCertificate : public QObject
{
    Q_OBJECT
public:
    explicit VSslCertificate(QSslCertificate const &certificado) : m_certificado(certificado) {}

    Q_INVOKABLE QString digest(int nAlgorithm = 1) const;         // number of QCryptographicHash::Algorithm; 1: MD5
    Q_INVOKABLE QDateTime effectiveDate() const { return m_certificado.effectiveDate(); }
    Q_INVOKABLE QDateTime expiryDate() const { return m_certificado.expiryDate(); }
    Q_INVOKABLE bool isBlacklisted() const { return m_certificado.isBlacklisted(); }
    Q_INVOKABLE bool isNull() const { return m_certificado.isNull(); }
    // A list, because a certificate can contain the same attribute several times.
    Q_INVOKABLE QStringList issuerInfo(QString szAttribute) const;
    Q_INVOKABLE QStringList subjectInfo(QString szAttribute) const;
    Q_INVOKABLE QString serialNumber() const;
    Q_INVOKABLE QString version() const;
    Q_INVOKABLE QString toText() const { return m_certificado.toText(); }

private:
    QSslCertificate m_certificado;
};
