/*
 * Carries a socket's error code and text to the catcher; OperationError, also set on cancelling,
 * is the code that rules out a repeat.
 */
#include "vcsocketexception.h"
#include <QAbstractSocket>

VCSocketException::VCSocketException(QAbstractSocket const *pSocket)
    : m_nError(pSocket->error()), m_szError(pSocket->errorString())
{
}

VCSocketException::VCSocketException(int nError, char const *pszTexto)
    : m_nError(nError), m_szError(QString::fromUtf8(pszTexto))
{
}

bool VCSocketException::SeRepite() const
{
    return m_nError != QAbstractSocket::OperationError;
}
