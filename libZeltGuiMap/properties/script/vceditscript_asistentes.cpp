#include "vceditscript.h"
#include "boxes/vcmapcaja.h"
#include "browse/filebank/vcbankdirselectfiledialog.h"
#include "browse/pickers/vcselectmapdlg.h"
#include "script/info/vcinfoobjectforscript.h"
#include "shell/vcgestorrecursos.h"
#include "shell/vcsettings.h"
#include "web/vcwebview.h"
#include <QMenu>
#include <QMetaEnum>
#include <QRegularExpression>
#include <QSplitter>
#include <QToolBar>
#include <QToolButton>

// --- Includes and imports ----------------------------------------------------------------------------------------------

bool VCEditScript::isIncludeLine(int nLinea) const
{
    static const QRegularExpression include(QStringLiteral("^ *#include"));
    return m_pEditor->text(nLinea).contains(include);
}

void VCEditScript::onImportJS()
{
    VCBankDirSelectFileDialog dlg(m_pCaja, true, this);
    dlg.m_bSeleccionarCarpetas = true;
    if (dlg.exec() == QDialog::Accepted)
        m_pEditor->InsertaInclude(dlg);
}

void VCEditScript::onOpenImportedJS()
{
    static const QRegularExpression include(QStringLiteral("^ *#include *\"([^\"\\r\\n]+)"));
    int nLinea = 0, nColumna = 0;
    m_pEditor->getCursorPosition(&nLinea, &nColumna);
    QString szPath = include.match(m_pEditor->text(nLinea)).captured(1);
    m_pCaja->ResolverMacrosJavaScript_Path(szPath);
    if (!szPath.isEmpty())
        emit openScript(szPath);
}

QToolButton *VCEditScript::CreateToolButtonImport(int nIcono, QString const &szFuncion, QStringList const &aszNombres)
{
    auto *pMenu = new QMenu(this);
    for (QString const &szNombre : aszNombres) {
        const QString szLlamada = QStringLiteral("%1(\"%2\");\n").arg(szFuncion, szNombre);
        pMenu->addAction(szNombre, this, [this, szLlamada] { InsertTextEditorAtCurrentPos(szLlamada); });
    }
    auto *pBoton = new QToolButton;
    pBoton->setPopupMode(QToolButton::InstantPopup);
    pBoton->setIcon(GetGestorRecursos()->GetIcono(VCGestorRecursos::EIdIcono(nIcono)));
    pBoton->setToolTip(szFuncion);
    pBoton->setMenu(pMenu);
    return pBoton;
}

// --- References --------------------------------------------------------------------------------------------------------

void VCEditScript::onAsistenteTablas()
{
    VCSelectMapTablaDlg dlg(m_pCaja, this);
    if (dlg.exec() == QDialog::Accepted)
        InsertTextEditorAtCurrentPos(QStringLiteral("\"%1\"").arg(dlg.GetIdObjetoSelect()));
}

void VCEditScript::onIdRefObjeto()
{
    VCSelectMapObjetoDlg dlg(m_pCaja, true, this);
    dlg.ShowTipoMapObjeto();
    dlg.setCheckedTipoMapObjeto(currentContextNeedTipoMapObjeto());
    if (dlg.exec() != QDialog::Accepted)
        return;
    VCMapObjeto const *pObjeto = dlg.GetMapObjetoSelect();
    const QString szReferencia = pObjeto->GetObjetoPadre() ? pObjeto->GetIdentificador().GetTexto() : pObjeto->GetIdRefForJavaScript();
    const QLatin1String szTipo(QMetaEnum::fromType<VCInfoObjectForScript::ObjectType>().valueToKey(int(pObjeto->GetTipo())));
    InsertTextEditorAtCurrentPos(dlg.CheckedTipoMapObjeto() ? QStringLiteral("VObjectInfo.%1, \"%2\"").arg(szTipo, szReferencia)
                                                            : QStringLiteral("\"%1\"").arg(szReferencia));
}

static char CaracterDeEditor(QsciScintilla const *pEditor, int nPos)
{
    return char(pEditor->SendScintilla(QsciScintilla::SCI_GETCHARAT, nPos));
}

// Returns the word at a position, preceded by the objects that it belongs to: {"theApp", "constant"} for theApp.constant.
QStringList VCEditScript::extractContextAt(int nPos) const
{
    while (CaracterDeEditor(m_pEditor, nPos) && m_pEditor->isWordCharacter(CaracterDeEditor(m_pEditor, nPos)))
        nPos++;
    int nInicioContexto = 0, nInicioPalabra = 0;
    QStringList palabras = m_pEditor->apiContext(nPos, nInicioContexto, nInicioPalabra);
    palabras.removeAll(QString());
    return palabras;
}

// True: the cursor is behind theMainWindow.addDataView, which expects the kind of an object and a reference to it.
bool VCEditScript::currentContextNeedTipoMapObjeto() const
{
    int nPos = int(m_pEditor->SendScintilla(QsciScintilla::SCI_GETCURRENTPOS));
    while (nPos > 0 && (CaracterDeEditor(m_pEditor, nPos - 1) == ' ' || CaracterDeEditor(m_pEditor, nPos - 1) == '('))
        nPos--;
    return extractContextAt(nPos).mid(0, 2) == QStringList {QStringLiteral("theMainWindow"), QStringLiteral("addDataView")};
}

// --- Help --------------------------------------------------------------------------------------------------------------

QString VCEditScript::baseLibraryHelpPath()
{
    return VCSettings(QStringLiteral("ScriptEditor")).value(QStringLiteral("HelpUrl")).toString();
}

QUrl VCEditScript::urlAyudaIndex()
{
    return QUrl(baseLibraryHelpPath() + QLatin1String("/clases.html"));
}

QString VCEditScript::getClassFromContext(QString const &szPalabra)
{
    static const QHash<QString, QString> clases {
        {"theRoot", "VRoot"}, {"theRegister", "VRegister"}, {"theRegisterIn", "VRegister"}, {"theRegisterOut", "VRegister"},
        {"theRegisterListIn", "VRegisterList"}, {"theRegisterListOut", "VRegisterList"}, {"theMainWindow", "VMainWindow"},
        {"theApp", "VApp"}, {"theSender", "QWidget"},
    };
    return clases.value(szPalabra, szPalabra);
}

void VCEditScript::createAyuda()
{
    m_pWebAyuda = new VCWebView(false, false);
    m_pWebAyuda->setZoomFactor(m_dZoomFactorAyuda);
    m_pWebAyuda->SetUrlHome(urlAyudaIndex());
    connect(m_pWebAyuda, &VCWebView::zoomFactorChanged, this, [](double dZoomFactor) { m_dZoomFactorAyuda = dZoomFactor; });
    m_pSplitter->addWidget(m_pWebAyuda);
    m_pSplitter->setSizes({width() * 3 / 5, width() * 2 / 5});
    m_aActionsAyuda = m_pWebAyuda->GetActionsNavegacion();
    m_pToolBar->addActions(m_aActionsAyuda);
    m_aActionsAyuda.append(m_pToolBar->addWidget(m_pWebAyuda->createToolButtonMenuZoom(tr("Tamaño zoom de la ayuda"))));
}

void VCEditScript::showAyuda(bool bShow)
{
    if (!m_pWebAyuda)
        createAyuda();
    m_pActionAyuda->setChecked(bShow);
    m_pWebAyuda->setVisible(bShow);
    for (QAction *pAction : qAsConst(m_aActionsAyuda))
        pAction->setVisible(bShow && !baseLibraryHelpPath().isEmpty());
}

// Loads the index if szPagina is empty.
void VCEditScript::CargaAyuda(QString const &szPagina)
{
    if (!baseLibraryHelpPath().isEmpty()) {
        m_pWebAyuda->load(szPagina.isEmpty() ? urlAyudaIndex() : QUrl(baseLibraryHelpPath() + QLatin1Char('/') + szPagina));
        return;
    }
    const QString szAviso =
        tr("No se ha indicado el sitio de la documentación de scripts. Su dirección es la clave %1 del fichero %2.")
            .arg(QLatin1String("[ScriptEditor] HelpUrl"), VCSettings().fileName());
    m_pWebAyuda->setHtml(QLatin1String("<p style='font:14px sans-serif;margin:24px'>") + szAviso.toHtmlEscaped());
}

void VCEditScript::onAyudaContext()
{
    showAyuda(true);
    const QStringList contexto = extractContextAt(int(m_pEditor->SendScintilla(QsciScintilla::SCI_GETCURRENTPOS)));
    QString szPagina = contexto.isEmpty() ? QString() : getClassFromContext(contexto.first()) + QLatin1String(".html");
    if (contexto.size() > 1)
        szPagina += QLatin1Char('#') + contexto.at(1);
    CargaAyuda(szPagina.toLower());
}
