#pragma once
#include <QString>

class QAbstractSocket;

// Every failed send, receive or exchange on a connection. Thrown by value, caught by reference.
class VCSocketException
{
public:
    explicit VCSocketException(QAbstractSocket const *pSocket);
    VCSocketException(int nError, char const *pszTexto);
    virtual ~VCSocketException() = default;

    // False after a cancel by the user and for what would fail again: such an exchange is not repeated.
    bool SeRepite() const;

    int m_nError;
    QString m_szError;
};
