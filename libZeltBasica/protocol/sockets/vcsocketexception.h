#pragma once
#include <QString>

class QAbstractSocket;

// Thrown by value when sending or receiving fails, or when received data can't be used.
class VCSocketException
{
public:
    explicit VCSocketException(QAbstractSocket const *pSocket);
    VCSocketException(int nError, char const *pszTexto);
    virtual ~VCSocketException() = default;

    // False: don't repeat the command. The user has cancelled it, or it would fail again.
    bool SeRepite() const;

    int m_nError;
    QString m_szError;
};
