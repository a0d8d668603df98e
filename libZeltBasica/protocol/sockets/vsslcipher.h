/*
 * Makes a QSslCipher readable from scripts. The invokable methods pass on the values of a copy, so
 * the original need not outlive this object.
 */
#pragma once
#include <QObject>
#include <QSslCipher>

// A cipher, for scripts.
class VSslCipher : public QObject
{
    Q_OBJECT
public:
    explicit VSslCipher(QSslCipher const &cipher) : m_cipher(cipher) {}

    Q_INVOKABLE QString authenticationMethod() const { return m_cipher.authenticationMethod(); }
    Q_INVOKABLE QString encryptionMethod() const { return m_cipher.encryptionMethod(); }
    // True if made from a default QSslCipher; its texts are then empty and its bits 0.
    Q_INVOKABLE bool isNull() const { return m_cipher.isNull(); }
    Q_INVOKABLE QString keyExchangeMethod() const { return m_cipher.keyExchangeMethod(); }
    Q_INVOKABLE QString name() const { return m_cipher.name(); }
    Q_INVOKABLE QString protocolString() const { return m_cipher.protocolString(); }
    Q_INVOKABLE int supportedBits() const { return m_cipher.supportedBits(); }
    Q_INVOKABLE int usedBits() const { return m_cipher.usedBits(); }

private:
    QSslCipher m_cipher;
};
