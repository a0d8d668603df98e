/*
 * Builds an editing widget around one text source, either a file of a box or the script of an
 * event handler, and keeps editor, storage and preview in step. Stored text enters the editor
 * through reload(). Typing goes the other way through onTextChanged(), which writes it back at
 * once. Both set m_bActualizando, so that the notices one of them causes don't start the other.
 * m_baAlmacenado holds the bytes last read or written and tells a real change from an echo. Syntax
 * check, search and breakpoint action work on top of this and show their results through SetPos(),
 * SetPosAt() or the tool bar.
 */
#include "vceditscript.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/proceso.h"
#include "editviews/base/edicion.h"
#include "formula/vcformula.h"
#include "lecturadibujo.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcgestormensajes.h"
#include "web/vcwebview.h"
#include <QAction>
#include <QBoxLayout>
#include <QLabel>
#include <QRegularExpression>
#include <QScopedValueRollback>
#include <QScriptEngine>
#include <QSplitter>
#include <QSvgRenderer>
#include <QSvgWidget>
#include <QTabWidget>
#include <QToolBar>
#include <Qsci/qscistyle.h>

// Returns pEn itself, so that calls can be nested as in CreaContenido(). The layout makes the
// widgets children of pEn, which then owns them.
static QWidget *ColumnaSinMargenes(QWidget *pEn, std::initializer_list<QWidget *> widgets)
{
    auto *pLayout = new QVBoxLayout(pEn);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    for (QWidget *pWidget : widgets)
        pLayout->addWidget(pWidget);
    return pEn;
}

VCEditScript::VCEditScript(VCMapCaja const *pCaja, VCBankFile *pFile, QWidget *pParent)
    : QWidget(pParent), m_pCaja(pCaja), m_pBankFile(pFile)
{
    // A picture gets no editor. m_pEditor stays null, and the other functions test for that.
    if (pFile->EsImagen()) {
        ColumnaSinMargenes(this, {CreaImagen()});
        return;
    }
    CreaContenido(pFile->GetExtension());
    // Reports changes of the file made elsewhere. The editor's own writes may come back this way
    // too, and reload() drops them.
    connect(pFile->GetItemRaiz(), &VCBankItem::signalModified, this, &VCEditScript::reload);
}

VCEditScript::VCEditScript(VCMapObjeto *pMapObjeto, QWidget *pParent)
    : QWidget(pParent), m_pCaja(pMapObjeto->GetCaja()), m_pMapObjeto(pMapObjeto)
{
    if (GetLenguajeEventoSlot(pMapObjeto) == VCFormula::eJavaScript)
        CreaContenido(QStringLiteral("js"));
}

VCEditScript::~VCEditScript()
{
    // The editor is a child widget, so ~QWidget() deletes it after the members of this class are
    // gone. A slot called at that moment would use destroyed members.
    if (m_pEditor)
        m_pEditor->disconnect(this);                         // the editor still emits signals while it is destroyed
}

// The order matters. The editor must exist before the tool bar and the pages, which refer to it,
// and the tool bar before the layout that takes it in. The signals are connected last, so the
// first reload() isn't taken for typing.
void VCEditScript::CreaContenido(QString const &szExtension)
{
    m_szExtension = szExtension;
    m_pEditor = new VCEditorCodigo(szExtension);
    setFocusProxy(m_pEditor);
    m_pSplitter = new QSplitter(EsJavaScript() ? Qt::Horizontal : Qt::Vertical);
    m_pSplitter->addWidget(m_pEditor);
    m_pSplitter->setStretchFactor(0, 2);
    CreateToolBar();
    if (szExtension == QLatin1String("svg"))
        m_pSplitter->addWidget(CreaDibujo());
    if (szExtension == QLatin1String("htm") || szExtension == QLatin1String("html"))
        ColumnaSinMargenes(this, {CreaPaginas(ColumnaSinMargenes(new QWidget, {m_pToolBar, m_pSplitter}))});
    else
        ColumnaSinMargenes(this, {m_pToolBar, m_pSplitter});

    reload();
    setReadOnly(false);
    UpdatePanelesStatusBar();
    connect(m_pEditor, &QsciScintilla::textChanged, this, &VCEditScript::onTextChanged);
    connect(m_pEditor, &QsciScintilla::selectionChanged, this, &VCEditScript::ActualizaActions);
    connect(m_pEditor, &QsciScintilla::cursorPositionChanged, this, &VCEditScript::onCursorPositionChanged);
}

QWidget *VCEditScript::CreaImagen()
{
    auto *pImagen = new QLabel;
    pImagen->setAlignment(Qt::AlignCenter);
    pImagen->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Ignored);      // a large picture mustn't enlarge the window
    pImagen->setPixmap(QPixmap::fromImage(LeeDibujo(m_pBankFile->m_baContenido)));
    return pImagen;
}

// The stretches on both sides centre the drawing. ActualizaVistaPrevia() limits its size to the
// drawing's own, so it isn't enlarged to fill the frame.
QWidget *VCEditScript::CreaDibujo()
{
    m_pDibujo = new QSvgWidget;
    auto *pMarco = new QWidget;
    auto *pLayout = new QHBoxLayout(pMarco);
    pLayout->addStretch();
    pLayout->addWidget(m_pDibujo);
    pLayout->addStretch();
    return pMarco;
}

QWidget *VCEditScript::CreaPaginas(QWidget *pFuente)
{
    m_pWebPagina = new VCWebView(false, true);
    m_pWebPagina->setLinkDelegationPolicy(VCWebView::DelegateAllLinks);
    auto *pPaginas = new QTabWidget;
    pPaginas->setTabPosition(QTabWidget::South);
    pPaginas->setTabShape(QTabWidget::Triangular);
    pPaginas->addTab(m_pWebPagina, tr("Página"));
    pPaginas->addTab(pFuente, tr("Código fuente"));
    // Connected after both tabs are added, because the first addTab() already emits
    // currentChanged. The editor is the context object, so the connection ends with it: the
    // preview reads its text.
    connect(pPaginas, &QTabWidget::currentChanged, m_pEditor, [this] { ActualizaVistaPrevia(); });
    return pPaginas;
}

void VCEditScript::showEvent(QShowEvent *pEvent)
{
    QWidget::showEvent(pEvent);
    // Makes up for an update that updateActionDebugJS() put off while the editor was hidden.
    // isVisible() is already true here, so the call goes through.
    if (m_bDebugViejo)
        updateActionDebugJS(nullptr);
}

// --- The text and where it is stored -----------------------------------------------------------------------------------

VCBankFile *VCEditScript::GetBankFile() const
{
    return m_pBankFile;
}

QByteArray VCEditScript::GetAlmacenado() const
{
    // One of the two sources must exist. The callers check this first, because the pointer to the
    // file becomes null when the file is deleted.
    return m_pBankFile ? m_pBankFile->m_baContenido : GetFileScriptEventoSlot(m_pMapObjeto).toUtf8();
}

bool VCEditScript::EsEditable() const
{
    // Asked anew at each use and not cached, since the lock of the box can change at any time.
    // Without a box there is no lock to ask for.
    return !m_bSoloLectura && m_bEsTexto && (m_pBankFile || m_pMapObjeto) && (!m_pCaja || PuedeModificarse(m_pCaja));
}

void VCEditScript::setReadOnly(bool bSet)
{
    // Keeps the caller's wish apart from the effective state. If the box is locked,
    // setReadOnly(false) still leaves the editor read-only, and a later call after the lock has
    // changed gives the right result.
    m_bSoloLectura = bSet;
    if (!m_pEditor)
        return;
    m_pEditor->setReadOnly(!EsEditable());
    ActualizaActions();
}

void VCEditScript::reload()
{
    // Before the first read m_baAlmacenado has no value and differs even from an empty text, so
    // the first call gets past this comparison. Later calls with unchanged bytes stop here and
    // leave cursor and undo history alone.
    if (!m_pEditor || m_bActualizando || (!m_pBankFile && !m_pMapObjeto) || GetAlmacenado() == m_baAlmacenado)
        return;
    const QScopedValueRollback<bool> actualizando(m_bActualizando, true);
    m_baAlmacenado = GetAlmacenado();
    QString szTexto = QString::fromUtf8(*m_baAlmacenado);
    // GetTexto() decides whether the file counts as text. If it doesn't, EsEditable() returns
    // false and nothing typed can overwrite the file.
    m_bEsTexto = !m_pBankFile || m_pBankFile->GetTexto(szTexto);

    // setText() moves the cursor and the view to the start. Both are saved before and restored
    // after it, so a change from elsewhere doesn't make the user lose the place.
    int nLinea = 0, nColumna = 0;
    m_pEditor->getCursorPosition(&nLinea, &nColumna);
    const int nPrimeraLinea = m_pEditor->firstVisibleLine();
    m_pEditor->setText(szTexto);
    m_pEditor->setCursorPosition(nLinea, nColumna);
    m_pEditor->setFirstVisibleLine(nPrimeraLinea);
    // m_bEsTexto may have changed above, so the editor's read-only flag must be worked out again.
    setReadOnly(m_bSoloLectura);
    m_bPaginaVieja = true;
    ActualizaVistaPrevia();
}

void VCEditScript::onTextChanged()
{
    if (m_bActualizando)
        return;
    if (!EsEditable()) {                                     // the lock was lost without a notice: restores the stored text
        // The stored bytes haven't changed, so reload() would return early without this reset. It
        // is queued because the editor is still in the middle of its own textChanged signal and
        // its text shouldn't be replaced there.
        m_baAlmacenado.reset();
        QMetaObject::invokeMethod(this, &VCEditScript::reload, Qt::QueuedConnection);
        return;
    }
    const QScopedValueRollback<bool> actualizando(m_bActualizando, true);
    if (m_pBankFile)
        m_pBankFile->SetTexto(m_pEditor->text());
    else
        SetFileScriptEventoSlot(m_pMapObjeto, m_pEditor->text());
    // Reads back what was really stored, which may differ from the editor's bytes. With that value
    // a later notice about this write finds no difference.
    m_baAlmacenado = GetAlmacenado();
    m_bPaginaVieja = true;
    ActualizaVistaPrevia();
}

// Updates the web page only while its tab is visible: otherwise its scripts would run at every key.
void VCEditScript::ActualizaVistaPrevia()
{
    if (m_pDibujo && std::exchange(m_bPaginaVieja, false)) {
        m_pDibujo->load(m_pEditor->text().toUtf8());
        // A text that isn't valid SVG, as happens while typing, has the default size -1 x -1. It
        // is raised to 0 x 0, because a maximum size can't be negative.
        m_pDibujo->setMaximumSize(m_pDibujo->renderer()->defaultSize().expandedTo(QSize(0, 0)));
        m_pDibujo->updateGeometry();
    }
    // The flag is cleared last in the condition. While the page is hidden it stays set, and the
    // change of tab then loads the text.
    if (m_pWebPagina && !m_pWebPagina->isHidden() && std::exchange(m_bPaginaVieja, false))
        m_pWebPagina->setHtml(m_pEditor->text());
}

void VCEditScript::onWebPageContentsChanged()
{
    // While m_bPaginaVieja is set, the page shows an older text than the editor. Storing its HTML
    // would overwrite the newer text.
    if (!m_pWebPagina || m_bActualizando || m_bPaginaVieja)
        return;
    // The editor may be destroyed while sourceCode() runs, so pVivo is tested before any member is
    // used.
    const QPointer<VCEditScript> pVivo(this);
    const QString szHtml = m_pWebPagina->sourceCode();
    if (pVivo && !szHtml.isEmpty() && EsEditable())
        m_pBankFile->SetTexto(szHtml);
}

void VCEditScript::InsertTextEditorAtCurrentPos(QString const &szText)
{
    if (m_pEditor)
        m_pEditor->InsertaEnCursor(szText);
}

// --- The cursor --------------------------------------------------------------------------------------------------------

void VCEditScript::SetPanelesStatusBar(QLabel *pLinea, QLabel *pColumna)
{
    // The labels belong to someone else and can disappear first, hence the QPointers. They stay as
    // they are until UpdatePanelesStatusBar() is called or the cursor moves.
    m_pLabelLinea = pLinea;
    m_pLabelColumna = pColumna;
}

void VCEditScript::UpdatePanelesStatusBar()
{
    if (!m_pEditor)
        return;
    int nLinea = 0, nColumna = 0;
    m_pEditor->getCursorPosition(&nLinea, &nColumna);
    onCursorPositionChanged(nLinea, nColumna);
}

void VCEditScript::onCursorPositionChanged(int nLinea, int nColumna)
{
    if (m_pLabelLinea)
        m_pLabelLinea->setText(tr("Lín %1").arg(nLinea + 1));
    if (m_pLabelColumna)
        m_pLabelColumna->setText(tr("Col %1").arg(nColumna + 1));
    if (m_pActionAbrirInclude)
        m_pActionAbrirInclude->setEnabled(isIncludeLine(nLinea));
}

void VCEditScript::SetPos(int nLinea, int nColumna, int nLongitud)
{
    if (!m_pEditor)
        return;
    const int nDesde = m_pEditor->positionFromLineIndex(nLinea - 1, nColumna - 1);
    SetPosAt(nDesde, m_pEditor->positionFromLineIndex(nLinea - 1, nColumna - 1 + qMax(nLongitud, 0)) - nDesde);
}

void VCEditScript::MuestraFuente()
{
    // Only web pages have tabs as a direct child, with the source at index 1. For other texts
    // nothing is found and nothing needs to be done.
    if (auto *pPaginas = findChild<QTabWidget *>(QString(), Qt::FindDirectChildrenOnly))
        pPaginas->setCurrentIndex(1);
}

void VCEditScript::SetPosAt(int nPos, int nLongitud)
{
    if (!m_pEditor)
        return;
    MuestraFuente();
    m_pEditor->ensureLineVisible(int(m_pEditor->SendScintilla(QsciScintilla::SCI_LINEFROMPOSITION, nPos)));      // it may be folded
    m_pEditor->SendScintilla(QsciScintilla::SCI_SETSEL, nPos, nPos + qMax(nLongitud, 0));
}

void VCEditScript::SetBusqueda(QString const &szText, bool bCaseSensitive)
{
    m_szTextoBuscar = szText;
    m_bBuscarCaseSensitive = bCaseSensitive;
}

bool VCEditScript::onBuscar(QString const &szText, bool bCaseSensitive)
{
    SetBusqueda(szText, bCaseSensitive);
    return findFirst(true);
}

bool VCEditScript::findFirst(bool bAdelante)
{
    if (!m_pEditor)
        return false;
    // Starts behind the match selected last, or before it when searching backwards, so that
    // repeated calls move on. In "abab" with the first "ab" selected, the next search starts at
    // byte 2 and finds the second one.
    const long nDesde =
        m_pEditor->SendScintilla(bAdelante ? QsciScintilla::SCI_GETSELECTIONEND : QsciScintilla::SCI_GETSELECTIONSTART);
    int nLinea = 0, nColumna = 0;
    m_pEditor->lineIndexFromPosition(int(nDesde), &nLinea, &nColumna);
    if (!m_pEditor->findFirst(m_szTextoBuscar, false, m_bBuscarCaseSensitive, false, true, bAdelante, nLinea, nColumna))
        return false;
    // Changes the tab only after a hit. A failed search leaves the rendered page in view.
    MuestraFuente();
    return true;
}

// --- JavaScript --------------------------------------------------------------------------------------------------------

void VCEditScript::onCheckSyntaxJS()
{
    const auto informa = [](QString const &szTexto, VCGestorMensajes::ETipoMensaje eTipo) {
        GetGestorMensajes()->Send(VCGestorMensajes::Salida2, szTexto, eTipo, 0);
    };
    m_pEditor->clearAnnotations();
    const QByteArray baPropio = m_pEditor->text().toUtf8();
    // The check runs on the text with its includes resolved. Line numbers in the result therefore
    // refer to baEntero, not to the editor.
    const QByteArray baEntero = GetEstibador()->ResolverIncludesFileScript_ModoEdicion(baPropio, m_pCaja);
    const QScriptSyntaxCheckResult resultado = QScriptEngine::checkSyntax(QString::fromUtf8(baEntero));
    if (resultado.state() == QScriptSyntaxCheckResult::Valid)
        return informa(tr("Script correcto"), VCGestorMensajes::Informacion);
    if (resultado.state() == QScriptSyntaxCheckResult::Intermediate)
        return informa(tr("El script está incompleto"), VCGestorMensajes::Aviso);

    QString szMotivo = resultado.errorMessage();             // empty for some unexpected characters
    if (szMotivo.isEmpty()) {
        // Takes the word or single sign at the error column as the reason. In "a = 5 @;" with
        // column 7 the search starts at index 6 and gives "@". value() yields an empty line if the
        // number is out of range.
        static const QRegularExpression signo(QStringLiteral("\\w+|\\S"));
        const QString szLinea = QString::fromUtf8(baEntero.split('\n').value(resultado.errorLineNumber() - 1));
        szMotivo = tr("No se esperaba `%1'").arg(signo.match(szLinea, qMax(resultado.errorColumnNumber() - 1, 0)).captured());
    }

    // Included files are inserted before the script's own text. Subtracts their lines from the line number. An error
    // inside them is shown at the last #include.
    int nLinea = resultado.errorLineNumber() - (baEntero.count('\n') - baPropio.count('\n'));
    int nColumna = resultado.errorColumnNumber();
    for (int n = qMax(nLinea, 1) - 1; n < m_pEditor->lines(); n++) {
        if (isIncludeLine(n) && baEntero != baPropio) {
            nLinea = n + 1;
            nColumna = 1;
        }
    }
    // The style number is fixed. With a negative one QScintilla would allocate a new style at each
    // check.
    const QsciStyle estiloError(QsciScintilla::STYLE_MAX, QString(), QColor(0xa4, 0x1e, 0x22), QColor(0xff, 0xec, 0xec),
                                m_pEditor->font());
    SetPos(nLinea, nColumna, -1);
    m_pEditor->annotate(nLinea - 1, tr("Error en script") + QLatin1String(": ") + szMotivo, estiloError);
    informa(tr("Error en script") + QStringLiteral(" %1,%2: ").arg(nLinea).arg(nColumna) + szMotivo,
            VCGestorMensajes::Critico);
}

// Returns the event handler being edited, or the objects that run the file.
QList<VCMapObjeto *> VCEditScript::GetObjetosDelScript() const
{
    QList<VCIdentificadorTotal> ids;
    if (m_pBankFile)
        GetEstibador()->GetObjetosQueUsanElScript(m_pBankFile->GetFullPath(), ids);
    // Starts with the event handler, which is null for a file. That entry and identifiers without
    // an object are removed below, so callers needn't test for null.
    QList<VCMapObjeto *> objetos {m_pMapObjeto};
    for (VCIdentificadorTotal const &id : qAsConst(ids))
        objetos.append(id.GetMapObjeto());
    objetos.removeAll(nullptr);
    return objetos;
}

void VCEditScript::updateActionDebugJS(VCMapObjeto const *pExcluir)
{
    // A hidden editor just notes that the state is out of date and leaves the search for objects
    // to showEvent().
    m_bDebugViejo = !isVisible();
    if (!m_pActionDebug || m_bDebugViejo)
        return;
    QList<VCMapObjeto *> objetos = GetObjetosDelScript();
    // An object about to be deleted is still found by the search, so it must be taken out by hand.
    objetos.removeAll(const_cast<VCMapObjeto *>(pExcluir));
    const auto tienePunto = [](VCMapObjeto const *pObjeto) { return pObjeto->TieneEstilo(VCMapObjeto::PuntoInterrupcion); };
    // One object with a breakpoint is enough to show the action as checked, even if others that
    // run the same file have none.
    m_pActionDebug->setChecked(std::any_of(objetos.cbegin(), objetos.cend(), tienePunto));
    m_pActionDebug->setData(!objetos.isEmpty());
    ActualizaActions();
}

void VCEditScript::onDebugJS(bool bChecked)
{
    for (VCMapObjeto *pObjeto : GetObjetosDelScript()) {
        // Skips objects already in the wanted state. The XOR below toggles, so without this test
        // it would remove the breakpoint from an object that should keep it.
        if (!PuedeModificarse(pObjeto) || pObjeto->TieneEstilo(VCMapObjeto::PuntoInterrupcion) == bChecked)
            continue;
        NotificaAntesModificar(this, pObjeto, -1, VCMapObjeto::Estilos);
        pObjeto->SetEstilos(pObjeto->GetEstilos() ^ VCMapObjeto::PuntoInterrupcion);
        NotificaModificado(this, pObjeto, -1, VCMapObjeto::Estilos);
    }
    // Shows the real state again. If the objects are locked and nothing was changed, the action
    // goes back to its former state.
    updateActionDebugJS(nullptr);
}

void VCEditScript::OnUpdateView(VCView *, int nHint, void *p1, void *p2, void *p3, void *, void *, void *)
{
    // Doesn't look at which object changed: reload() compares the stored bytes itself and returns
    // if they are the same.
    if (nHint == eHintModificado || nHint == eHintDeshechoObjeto)
        reload();
    // Undoing a whole project can affect any object, so the state is determined anew without
    // looking at p1.
    if (nHint == eHintDeshechoProyecto || (nHint == eHintDeshechoObjeto && m_pMapObjeto))
        return updateActionDebugJS(nullptr);
    if (nHint != eHintModificado && nHint != eHintAntesEliminar && nHint != eHintDeshechoObjeto)
        return;
    VCMapObjeto const *pObjeto = GetObjetoAviso(p1);
    if (!pObjeto || (pObjeto->GetTipo() != EMITipoMapObjeto::Proceso && pObjeto->GetTipo() != EMITipoMapObjeto::EventoSlot))
        return;
    // A plain modification matters only if it concerns the styles, which hold the breakpoint, or
    // the language or script file, which decide whether the object runs this script. Other edits
    // don't start the search through all objects.
    if (nHint != eHintModificado || GetComunAviso(p3) == VCMapObjeto::Estilos || GetFilaAviso(p2) == FilaProceso::Lenguaje
        || GetFilaAviso(p2) == FilaProceso::FicheroScript)
        updateActionDebugJS(nHint == eHintAntesEliminar ? pObjeto : nullptr);
}
