#include "vxmlwriter.h"
#include "ficheros.h"
#include "formula/vcformula.h"
#include "processes/vcprocesadorficha.h"
#include "records/vcficha.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/records/vregister.h"
#include "script/registraclase.h"
#include "textoxml.h"
#include <QBuffer>
#include <QTextCodec>
#include <QXmlStreamWriter>

void registerVXmlWriterClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VXmlWriter", VXmlWriter::staticMetaObject, ConstructorScriptSobre<VXmlWriter, VCKorlanRegisterListObjectForScript>);
}

VXmlWriter::VXmlWriter(VCKorlanRegisterListObjectForScript *pLista, QObject *pParent)
    : QObject(pParent)
    , m_pLista(pLista)
    , m_pCodec(QTextCodec::codecForName("UTF-8"))
{
    clear();
}

VXmlWriter::~VXmlWriter() = default;

void VXmlWriter::clear()
{
    m_szTipo.clear();
    m_aszIniciales.clear();
    m_columnas.clear();
    m_szFila = QStringLiteral("row");
}

QString VXmlWriter::codec() const { return QString::fromLatin1(m_pCodec->name()); }

void VXmlWriter::setCodec(QString const &szCodecName)
{
    if (QTextCodec *pCodec = QTextCodec::codecForName(szCodecName.toLatin1()))
        m_pCodec = pCodec;
}

bool VXmlWriter::writeFile(QString const &szPath)
{
    return m_pLista && EscribeFichero(szPath, [this](QIODevice &fichero) { return Escribe(fichero); });
}

QString VXmlWriter::writeToString()
{
    QBuffer buffer;
    return m_pLista && buffer.open(QIODevice::WriteOnly) && Escribe(buffer) ? m_pCodec->toUnicode(buffer.data()) : QString();
}

bool VXmlWriter::Escribe(QIODevice &destino)
{
    QXmlStreamWriter xml(&destino);
    xml.setCodec(m_pCodec);
    xml.setAutoFormatting(m_bFormato);
    xml.setAutoFormattingIndent(m_nSangria);
    xml.writeStartDocument();
    if (!m_szTipo.isEmpty())
        xml.writeDTD(QStringLiteral("<!DOCTYPE %1>").arg(m_szTipo));
    for (QString const &szElemento : qAsConst(m_aszIniciales))
        xml.writeStartElement(szElemento);
    const bool bTodas = EscribeFilas(xml);
    xml.writeEndDocument();
    return bTodas && !xml.hasError();
}

// Leaves out deleted records. False: a record couldn't be read, for example because the server doesn't reply.
bool VXmlWriter::EscribeFilas(QXmlStreamWriter &xml)
{
    QList<VCFormula> formulas;
    for (Columna const &columna : qAsConst(m_columnas)) {
        QString szConIds;
        if (!columna.bCampo)
            VCFormula::CambiaNombreCajaPorIdCaja(columna.szOrigen, szConIds);
        formulas.append(VCFormula(szConIds));
    }
    for (int n = 0; n < m_pLista->size() && !xml.hasError(); n++) {
        auto const *pFicha = static_cast<VRegister *>(m_pLista->readAt(n));
        if (!pFicha || !pFicha->isOK()) {
            if (pFicha && pFicha->GetFicha()->GetResultado().GetClase() > VCResultado::NoHay)
                return false;
            continue;
        }
        xml.writeStartElement(m_szFila);
        for (int i = 0; i < m_columnas.size(); i++) {
            Columna const &columna = m_columnas.at(i);
            xml.writeTextElement(columna.szElemento,
                                 TextoParaXml(columna.bCampo ? pFicha->fieldToString(columna.szOrigen)
                                                             : pFicha->GetProcesador()->CalcularFormula(formulas.at(i)).GetTexto()));
        }
        xml.writeEndElement();
    }
    return true;
}
