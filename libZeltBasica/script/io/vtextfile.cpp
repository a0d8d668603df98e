#include "vtextfile.h"
#include "codificacion.h"
#include "script/registraclase.h"
#include "script/values/vbytearrayclass.h"

void registerVTextFileClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VTextFile", VTextFile::staticMetaObject, ConstructorScriptConTexto<VTextFile>);
}

bool VTextFile::open(uint nMode)
{
    if (!VCFicheroScript::open(nMode))
        return false;
    const bool bLee = (nMode & QIODevice::ReadOnly) && !(nMode & (QIODevice::Append | QIODevice::Truncate));
    QTextCodec *pCodec = m_bCodificacionElegida ? m_flujo.codec() : bLee ? CodificacionDe(m_fichero) : QTextCodec::codecForLocale();
    m_flujo.setDevice(&m_fichero);                        // also clears the stream's read buffer and encoding
    m_flujo.setCodec(pCodec);
    return true;
}

// Also checks the stream, because the file's own error is cleared by its next operation.
uint VTextFile::error() const
{
    const bool bFallo = m_fichero.error() == QFile::NoError && (m_bLetrasPerdidas || m_flujo.status() == QTextStream::WriteFailed);
    return bFallo ? QFile::WriteError : m_fichero.error();
}

void VTextFile::unsetError()
{
    m_fichero.unsetError();
    m_flujo.resetStatus();
    m_bLetrasPerdidas = false;
}

void VTextFile::write(QString const &szText)
{
    m_flujo << szText;
    m_flujo.flush();                                      // at once: the text belongs to the open transaction
    m_bLetrasPerdidas = m_bLetrasPerdidas || !CabeEnCodificacion(szText, m_flujo.codec());
}

void VTextFile::setCodec(QString const &szCodecName)
{
    if (QTextCodec *pCodec = QTextCodec::codecForName(szCodecName.toLatin1())) {
        m_flujo.setCodec(pCodec);
        m_bCodificacionElegida = true;
    }
}

void VTextFile::close()
{
    m_flujo.flush();
    m_fichero.close();
}

QString VTextFile::readAll() { return VByteArrayClass::AdmiteLongitud(engine(), 2 * Restantes()) ? m_flujo.readAll() : QString(); }
QString VTextFile::codec() const { return QString::fromLatin1(m_flujo.codec()->name()); }
