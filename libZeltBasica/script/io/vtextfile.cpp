#include "vtextfile.h"
#include "script/registraclase.h"
#include "script/values/vbytearrayclass.h"
#include <QTextCodec>

void registerVTextFileClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VTextFile", VTextFile::staticMetaObject, ConstructorScriptConTexto<VTextFile>);
}

bool VTextFile::open(uint nMode)
{
    if (!VCFicheroScript::open(nMode))
        return false;
    QTextCodec *pCodec = m_flujo.codec();
    m_flujo.setDevice(&m_fichero);                        // forgets what it had read ahead before, and its encoding
    m_flujo.setCodec(pCodec);
    return true;
}

// The file forgets a failure at its next operation, the stream doesn't.
uint VTextFile::error() const
{
    const bool bFallo = m_fichero.error() == QFile::NoError && m_flujo.status() == QTextStream::WriteFailed;
    return bFallo ? QFile::WriteError : m_fichero.error();
}

void VTextFile::unsetError()
{
    m_fichero.unsetError();
    m_flujo.resetStatus();
}

void VTextFile::close()
{
    m_flujo.flush();
    m_fichero.close();
}

QString VTextFile::readAll() { return VByteArrayClass::AdmiteLongitud(engine(), 2 * Restantes()) ? m_flujo.readAll() : QString(); }
QString VTextFile::codec() const { return QString::fromLatin1(m_flujo.codec()->name()); }
