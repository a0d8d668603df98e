#include "vxmlreader.h"
#include "script/registraclase.h"
#include "vfile.h"

void registerVXmlReaderClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VXmlReader", VXmlReader::staticMetaObject, ConstructorScript<VXmlReader>);
}

void VXmlReader::setFile(VFile *pFile)
{
    clear();
    if (!pFile)
        return;
    m_lector.setDevice(pFile->GetDevice());
    m_fichero = argument(0);
    m_finDelFichero = connect(pFile->GetDevice(), &QObject::destroyed, this, &VXmlReader::clear);
}

void VXmlReader::clear()
{
    disconnect(m_finDelFichero);
    m_fichero = QScriptValue();
    m_lector.clear();
}

// Reports an error for external entities: Qt doesn't load them, and would treat them as empty.
int VXmlReader::readNext()
{
    if (m_lector.readNext() == QXmlStreamReader::DTD) {
        for (QXmlStreamEntityDeclaration const &entidad : m_lector.entityDeclarations()) {
            if (!entidad.systemId().isEmpty() && entidad.notationName().isEmpty())
                m_lector.raiseError(tr("No se leen entidades externas: %1").arg(entidad.name()));
        }
    }
    return m_lector.tokenType();
}

bool VXmlReader::readNextStartElement()
{
    while (readNext() != Invalid && !isEndElement()) {
        if (isStartElement())
            return true;
    }
    return false;
}

QString VXmlReader::readElementText(int behaviour)
{
    return m_lector.readElementText(QXmlStreamReader::ReadElementTextBehaviour(qBound(0, behaviour, int(SkipChildElements))));
}
