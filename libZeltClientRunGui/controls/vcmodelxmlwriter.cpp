/*
 * Writes a model as XML, with one element for each row and in it one for each column, named after
 * the column's title. writeFile builds the tags, opens the outer elements and writes row after row
 * until one fails. The control's export slot asks for a file name, runs the writer on that file
 * and tells the user how it went.
 */
#include "vcmodelxmlwriter.h"
#include "controls/models/vcmodelodeceldas.h"
#include "ficheros.h"
#include "model/vcmapobjeto.h"
#include "palabras.h"
#include "shell/vcwaitcursor.h"
#include "textoxml.h"
#include "vcpvcontrol.h"
#include <QFileDialog>
#include <QMessageBox>
#include <QScopeGuard>

VCModelXmlWriter::VCModelXmlWriter(QAbstractItemModel *pModelo)
    : m_pModelo(pModelo)
{
    m_xml.setAutoFormatting(true);
}

QString VCModelXmlWriter::GetFormato_HeaderTag(int nFormato, int nTag)
{
    if (nFormato)
        return QString();
    // writeFile asks for the tags from 0 upwards, so in format 0 "database" encloses "table".
    return nTag == 1 ? QStringLiteral("table") : QStringLiteral("database");
}

// Keeps only letters and digits. Removes the few letters between U+0080 and U+00BF, such as the one in
// "Nº", because XML names can't contain them.
static QString NombreDeElemento(QString szTitulo)
{
    // Accents go first, so that the base letter of an accented one stays in the name.
    QuitarAcentos(szTitulo);
    QString szNombre;
    for (const QChar c : qAsConst(szTitulo)) {
        if ((c.isLetter() || c.isDigit()) && (c.unicode() < 0x80 || c.unicode() >= 0xC0))
            szNombre += c;
    }
    // XML names can't start with a digit: "2 Plazo" becomes "2Plazo" and then "_2Plazo".
    return !szNombre.isEmpty() && szNombre.at(0).isDigit() ? QLatin1Char('_') + szNombre : szNombre;
}

void VCModelXmlWriter::GeneraTagsCols()
{
    m_tags.clear();
    for (int i = 0; i < m_pModelo->columnCount(); i++) {
        const QString szTag = NombreDeElemento(m_pModelo->headerData(i, Qt::Horizontal).toString());
        // A title with no usable character gets the format's column tag and its number counted
        // from 1, so the third column ends in 3. Each column adds one tag, which lets writeItem
        // use the position as the column.
        m_tags.append(szTag.isEmpty() ? GetFormato_ColumnTag(m_nFormato) + QString::number(i + 1) : szTag);
    }
}

bool VCModelXmlWriter::writeItem(QModelIndex const &index)
{
    m_xml.writeStartElement(GetFormato_RowTag(m_nFormato));
    for (int i = 0; i < m_tags.size(); i++) {
        const QVariant valor = index.siblingAtColumn(i).data(VCModeloDeCeldas::RolTextoSinFormato);
        // An invalid value means that the record couldn't be read, and it stops the export. An
        // empty text is valid and gives an empty element.
        if (!valor.isValid())
            return false;
        m_xml.writeTextElement(m_tags.at(i), TextoParaXml(valor.toString()));
    }
    m_xml.writeEndElement();
    return !m_xml.hasError();
}

bool VCModelXmlWriter::writeFile(QIODevice *pDispositivo, int nFormato)
{
    // Must be set before GeneraTagsCols, which needs the format for untitled columns.
    m_nFormato = nFormato;
    GeneraTagsCols();
    m_xml.setDevice(pDispositivo);
    m_xml.writeStartDocument();
    for (int i = 0; i < GetFormato_NumeroHeaderTags(nFormato); i++)
        m_xml.writeStartElement(GetFormato_HeaderTag(nFormato, i));
    for (int i = 0; i < m_pModelo->rowCount(); i++) {
        if (!writeItem(m_pModelo->index(i, 0)))
            return false;
    }
    // Closes all elements still open, including the outer ones from the loop above.
    m_xml.writeEndDocument();
    return !m_xml.hasError();
}

void VCPVControl::onExportarXml()
{
    if (!GetModeloExportado())
        return;
    const QPointer<VCPVControl> este(this);
    const QString szTitulo = tr("Exportar a xml");
    // The dialog is a child of this control. If the control is destroyed while exec runs, the
    // dialog goes with it, the pointer turns null and the guard below deletes nothing.
    const QPointer<QFileDialog> pDialogo(new QFileDialog(this, szTitulo, QDir::currentPath(), tr("Ficheros xml (*.xml)")));
    const auto borra = qScopeGuard([&pDialogo] { delete pDialogo; });
    pDialogo->setAcceptMode(QFileDialog::AcceptSave);
    pDialogo->setDefaultSuffix(QStringLiteral("xml"));
    // A slash would be taken for a folder, so "Stock/2" is offered as "Stock-2.xml".
    pDialogo->selectFile(GetObjetoMain()->GetNombre().replace(QLatin1Char('/'), QLatin1Char('-')) + QLatin1String(".xml"));
    if (pDialogo->exec() != QDialog::Accepted || !este)
        return;
    const QString szFichero = pDialogo->selectedFiles().value(0);
    bool bSinLeer = false;
    const auto escribe = [&](QIODevice &fichero) {
        const VCWaitCursor espera;
        const bool bEscrito = VCModelXmlWriter(GetModeloExportado()).writeFile(&fichero, 0);
        // When writing failed although the file reports no error, the cause was a record that
        // couldn't be read, and the user gets that message instead of a file error.
        bSinLeer = !bEscrito && static_cast<QFileDevice &>(fichero).error() == QFileDevice::NoError;
        return bEscrito;
    };
    QString szError;
    if (EscribeFichero(szFichero, escribe, &szError)) {
        QMessageBox::information(this, szTitulo, tr("Fichero xml guardado correctamente:\n%1").arg(szFichero));
        return;
    }
    if (bSinLeer)
        szError = tr("No se han podido leer todas las fichas");
    QMessageBox::warning(this, szTitulo, tr("Error al abrir el fichero %1:\n%2.").arg(szFichero, szError));
}
