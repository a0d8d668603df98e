/*
 * Splits a text into data source and column, and joins them again after an edit. SetText() takes
 * the text from outside, selects the source and passes the rest to SetEditorText(). The column's
 * editor reports changes to emitTextEdited(), which builds the new text and emits it.
 * m_bActualizando blocks each of these two while either is running.
 */
#include "vcveradizofieldeditcontrol.h"
#include "vcveradizodesigner.h"
#include "textollano.h"
#include <QComboBox>
#include <QHBoxLayout>
#include <QScopedValueRollback>
#include <QTextEdit>

static const QLatin1String inicioDeReferencia("$D{");

// Returns the start and end of the text inside the first "$D{…}". -1: not found.
static std::pair<int, int> InteriorDeReferencia(QString const &szTexto)
{
    // In "a $D{D1.x} b" the result is 5 and 9, around "D1.x". If the closing brace is missing,
    // just the end is -1.
    const int nInicio = szTexto.indexOf(inicioDeReferencia);
    if (nInicio < 0)
        return {-1, -1};
    return {nInicio + inicioDeReferencia.size(), szTexto.indexOf(QLatin1Char('}'), nInicio)};
}

VCVERadizoFieldEditControl::VCVERadizoFieldEditControl(bool bEsScript, QWidget *pParent)
    : QWidget(pParent), m_pComboDataSources(new QComboBox(this)), m_bEsScript(bEsScript)
{
    VCVERadizoDesigner::Fuentes fuentes;
    if (VCVERadizoDesigner const *pDesigner = GetVERadizoDesigner())
        pDesigner->GetDataSourcesItemsModels(fuentes);
    for (auto const &[szId, szIdModelo] : qAsConst(fuentes))
        m_pComboDataSources->addItem(szId, szIdModelo);
    auto *pLayout = new QHBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(m_pComboDataSources, 1);
}

void VCVERadizoFieldEditControl::AddDataSourceVacio(QString const &szValor)
{
    m_pComboDataSources->insertItem(0, QString(), szValor);
    m_pComboDataSources->show();
}

void VCVERadizoFieldEditControl::SetText(QString const &szTexto)
{
    if (m_bActualizando)
        return;
    // Filling the column's editor may make it report a change, which must not be written back as
    // an edit.
    const QScopedValueRollback actualizando(m_bActualizando, true);
    m_szTexto = szTexto;
    QString szColumna = szTexto;
    if (const auto [nDesde, nHasta] = InteriorDeReferencia(szTexto); m_bEsScript)
        szColumna = nHasta < 0 ? QString() : szTexto.mid(nDesde, nHasta - nDesde);       // leaves out the rest of the script

    // The default is entry 1, the first source, if a blank entry comes before it and the text
    // isn't the blank's own. Otherwise it is entry 0.
    const bool bHayVacia = m_pComboDataSources->count() > 1 && m_pComboDataSources->itemText(0).isEmpty();
    // The blank entry stands only for its own text.
    int nEntrada = bHayVacia && szTexto != m_pComboDataSources->itemData(0).toString();
    for (int n = 0; n < m_pComboDataSources->count(); n++) {
        const QString szFuente = m_pComboDataSources->itemText(n);
        // The dot belongs to the comparison: source "D1" must not match "D10.x".
        if (szFuente.isEmpty() || !szColumna.startsWith(szFuente + QLatin1Char('.')))
            continue;
        szColumna.remove(0, szFuente.size() + 1);
        // With "%CONST" as the blank entry's text, "D1.%CONST" leaves an empty column.
        if (m_pComboDataSources->itemText(0).isEmpty())
            szColumna.remove(m_pComboDataSources->itemData(0).toString());
        nEntrada = n;
        break;
    }
    m_pComboDataSources->setCurrentIndex(nEntrada);
    SetEditorText(szColumna);
}

QString VCVERadizoFieldEditControl::ConColumna(QString const &szColumna) const
{
    const QString szFuente = m_pComboDataSources->currentText();
    // The blank entry is chosen: a script stays as it is, and any other text becomes the one the
    // entry stands for.
    if (szFuente.isEmpty() && m_pComboDataSources->currentIndex() >= 0)
        return m_bEsScript ? m_szTexto : m_pComboDataSources->currentData().toString();
    if (szColumna.isEmpty())
        return {};
    // The source is written just when there is a choice: "D1.x" with two entries, "x" with one.
    const QString szReferencia = m_pComboDataSources->count() > 1 ? szFuente + QLatin1Char('.') + szColumna : szColumna;
    if (!m_bEsScript)
        return szReferencia;
    const auto [nDesde, nHasta] = InteriorDeReferencia(m_szTexto);
    // A script without a reference gets one at its end.
    if (nDesde < 0)
        return m_szTexto + inicioDeReferencia + szReferencia + QLatin1Char('}');
    // Replaces the inside of the reference and keeps the rest: "a $D{D1.x} b" becomes "a $D{D2.y}
    // b". A reference without its closing brace is left alone.
    return nHasta < 0 ? m_szTexto : m_szTexto.left(nDesde) + szReferencia + m_szTexto.mid(nHasta);
}

void VCVERadizoFieldEditControl::emitTextEdited(QString const &szColumna)
{
    if (m_bActualizando)
        return;
    // The receiver may put the text into an edit that calls SetText() in return. Without the flag,
    // this would reset the column's editor while the user types.
    const QScopedValueRollback actualizando(m_bActualizando, true);
    m_szTexto = ConColumna(szColumna);
    emit textEdited(m_szTexto);
}

// The signal textChanged of QTextEdit carries no text, so the slot reads it from the sender. A
// direct call has no sender and does nothing.
void VCVERadizoFieldEditControl::onSetTextFromTextEdit()
{
    if (const auto *pEdit = qobject_cast<QTextEdit *>(sender()))
        SetText(TextoLlano(pEdit->document()));
}
