/*
 * Lets the user find one record of a table by a typed text or a form, and lists the candidates in
 * a grid. Init() must succeed before the dialog is used; it fills m_entradas in step with the rows
 * of the combo box. Input starts m_timer, and onTimer() passes the current entry to BuscaTexto()
 * or BuscaFormulario(), which end in BuscaClave() or BuscaPalabras(). accept() first carries out a
 * search that is still due, and CrearProcesadorFichaSalida() then delivers the selected record.
 */
#include "vclocalizadordlg.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/genericos.h"
#include "catalogue/views/indicelocalizador.h"
#include "catalogue/views/localizador.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/vcmapobjdetabla.h"
#include "palabras.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "records/vcclientficha.h"
#include "records/vckeydirarray.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "session/vcmotivofallo.h"
#include "vcindicelocalizador.h"
#include <QComboBox>
#include <QKeyEvent>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>
#include <QRegularExpression>
#include <QScreen>
#include <QScrollBar>
#include <QStackedWidget>
#include <QVBoxLayout>

VCLocalizadorDlg::VCLocalizadorDlg(QWidget *pParent)
    : QDialog(pParent)
    , m_pIndices(new QComboBox)
    , m_pPaginas(new QStackedWidget)
    , m_pTexto(new QLineEdit)
    , m_pRejilla(new VCPVControlRejilla)
    , m_pCerrar(new QPushButton(tr("Cerrar")))
{
    QString szIcono;
    VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Localizador, szIcono, 0);
    setWindowIcon(QIcon(szIcono));

    auto *pPaginaTexto = new QWidget;
    auto *pLayoutTexto = new QVBoxLayout(pPaginaTexto);
    pLayoutTexto->setContentsMargins(0, 0, 0, 0);
    pLayoutTexto->addWidget(new QLabel(tr("Introduzca datos de búsqueda:")));
    pLayoutTexto->addWidget(m_pTexto);
    pLayoutTexto->addStretch(100);
    // Added first, so this page has index 0, which onIndiceChanged() shows for entries without a
    // form.
    m_pPaginas->addWidget(pPaginaTexto);
    // Lets the arrow, page and Return keys act on the grid while the focus stays in the text
    // field.
    m_pTexto->installEventFilter(this);
    m_pRejilla->m_bElegir = true;
    // Buttons in a QDialog are auto-default, so Return in the text field could otherwise press
    // this one and cancel the dialog.
    m_pCerrar->setAutoDefault(false);

    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(new QLabel(tr("Indices:")));
    pLayout->addWidget(m_pIndices);
    pLayout->addWidget(m_pPaginas);
    pLayout->addWidget(m_pRejilla, 100);
    pLayout->addWidget(m_pCerrar, 0, Qt::AlignRight);

    constexpr int nPausa = 500;                           // milliseconds after the last key before it searches
    // Starting a running timer begins the pause again, so several letters typed quickly cause one
    // search, not one per letter.
    m_timer.setSingleShot(true);
    m_timer.setInterval(nPausa);
    connect(&m_timer, &QTimer::timeout, this, &VCLocalizadorDlg::onTimer);
    connect(m_pTexto, &QLineEdit::textChanged, this, &VCLocalizadorDlg::onInputTextoChanged);
    connect(m_pRejilla, &VCPVControl::activated, this, &VCLocalizadorDlg::onSelectFichaRejilla);
    connect(m_pCerrar, &QPushButton::clicked, this, &QDialog::reject);
}

// --- Set-up ------------------------------------------------------------------------------------------------------------

bool VCLocalizadorDlg::Init(VCProcesador *pProcesador, VCMapObjeto const *pLocalizador)
{
    constexpr int AnchoMaximo = 640, Barra = 24;
    // Set before anything else because GetIndiceDe(), CrearFormulario() and Resuelve(), which are
    // reached from here, use it. Only the pointer is kept, so the object must live as long as the
    // dialog searches.
    m_pProcesador = pProcesador;
    VCIdentificadorRef const &tabla = static_cast<VCMapObjDeTabla const *>(pLocalizador)->GetTablaAsociada();
    VCMapObjeto const *pRejilla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Rejilla, GetRejillaLocalizador(pLocalizador));
    if (!pRejilla || !GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla))
        return false;
    auto *pLista = new VCProcesadorListaClient(ProcesadorClient_GetSucursal(pProcesador), tabla);
    pLista->InitObjetoMain(pRejilla);
    if (!m_pRejilla->Init(pLista))
        return false;
    VCMapRejillaTableView *pVista = m_pRejilla->GetVista();
    pVista->setSelectionMode(QAbstractItemView::SingleSelection);
    pVista->setSelectionBehavior(QAbstractItemView::SelectRows);
    // Tab leaves the grid instead of moving from cell to cell.
    pVista->setTabKeyNavigation(false);
    pVista->verticalHeader()->hide();
    pVista->SetSiempreColoresActivos();
    // With this style one click accepts the record; without it, the grid accepts only through the
    // activated signal connected in the constructor.
    if (pRejilla->TieneEstilo(VCMapObjeto::SimpleClick))
        connect(m_pRejilla, &VCPVControl::itemClicked, this, &VCLocalizadorDlg::onSelectFichaRejilla);

    if (EsTodosLosIndicesLocalizador(pLocalizador))
        m_pIndices->setCurrentIndex(AddTodosLosIndices());
    else
        AddIndicesDelLocalizador(pLocalizador);
    setTabOrder(previousInFocusChain(), pVista);          // Tab reaches the grid after the forms, which were created later
    setTabOrder(pVista, m_pCerrar);
    setWindowTitle(pLocalizador->GetNombre());
    // Columns 500 pixels wide give a minimum of 524, and columns of 700 are held at 640.
    m_pRejilla->setMinimumWidth(qMin(pVista->CalculaAnchoOriginalMap() + Barra, AnchoMaximo));
    const int nMasAlto = screen()->availableGeometry().height() - Barra;               // below the title bar
    resize(sizeHint().width(), qMin(sizeHint().height() + m_pRejilla->height() / 2, nMasAlto));

    // Connected only after the combo box is filled, because its first item becomes current at once
    // and would start a search too early. The direct call below then shows the initial index, even
    // if it is row 0. Without any index it gets -1 and does nothing.
    connect(m_pIndices, QOverload<int>::of(&QComboBox::currentIndexChanged), this, &VCLocalizadorDlg::onIndiceChanged);
    onIndiceChanged(m_pIndices->currentIndex());
    // The text page is no VCPVControlFormulario, so the cast gives null and the text field gets
    // the focus.
    auto *pFormulario = qobject_cast<VCPVControlFormulario *>(m_pPaginas->currentWidget());
    if (!pFormulario || !pFormulario->setFocusToFirst())
        m_pTexto->setFocus();
    return true;
}

VCIndiceLocalizador VCLocalizadorDlg::GetIndiceDe(VCEntrada const &entrada) const
{
    return VCIndiceLocalizador(*ProcesadorClient_GetSucursal(m_pProcesador)->GetRaiz(), entrada.pIndice);
}

VCMapObjeto const *VCLocalizadorDlg::GetMapIndice(VCMapObjeto const *pDelLocalizador) const
{
    if (GetComplejidadIndiceIndiceLocalizador(pDelLocalizador) == EMIComplejidadIndice::Complejo)
        return GetEstibador()->GetObjeto(EMITipoMapObjeto::IndiceComplejo, GetIndiceComplejoIndiceLocalizador(pDelLocalizador));
    // Searches the grid's table, so the grid must be initialised before the indexes are added.
    return m_pRejilla->GetMapTabla()->GetObjeto(EMITipoMapObjeto::Indice, GetIndiceIndiceLocalizador(pDelLocalizador));
}

void VCLocalizadorDlg::AddIndicesDelLocalizador(VCMapObjeto const *pLocalizador)
{
    QList<VCMapObjeto const *> indices;
    pLocalizador->GetObjetos(EMITipoMapObjeto::IndiceLocalizador, indices);
    for (VCMapObjeto const *pDelLocalizador : qAsConst(indices)) {
        VCMapObjeto const *pIndice = GetMapIndice(pDelLocalizador);
        if (!pIndice)
            continue;
        auto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioIndiceLocalizador(pDelLocalizador));
        // Without a usable form the pointer is null, and the index is searched through the text
        // page.
        AddIndiceToCombo({pIndice, pDelLocalizador, pFormulario ? CrearFormulario(pFormulario) : nullptr});
    }
}

int VCLocalizadorDlg::AddTodosLosIndices()
{
    VCMapObjeto const *pTabla = m_pRejilla->GetMapTabla();
    int nPrimero = 0;
    for (int i = 0; VCMapObjeto const *pIndice = GetIndice(pTabla, i); i++) {
        if (pIndice->TieneEstilo(VCMapObjeto::Privado))
            continue;
        // The size before adding is the row that this index is about to get: 2 if two entries
        // exist. If GetIndiceNombre() matches none of the listed indexes, the result stays 0.
        if (pIndice == GetIndiceNombre(pTabla))
            nPrimero = m_entradas.size();
        AddIndiceToCombo({pIndice, nullptr, nullptr});
    }
    VCMapCaja::ListaObjetos complejos;
    ProcesadorClient_GetSucursal(m_pProcesador)->GetRaiz()->GetInstancia()->GetCaja()->GetAllObjetos(EMITipoMapObjeto::IndiceComplejo, complejos);
    for (auto it = complejos.crbegin(); it != complejos.crend(); ++it) {
        // The list comes from the box and not from the table, so the indexes for this table are
        // picked by its full ID.
        if (!(*it)->TieneEstilo(VCMapObjeto::Privado) && GetTablaBusquedasIndiceComplejo(*it) == pTabla->GetFullID())
            AddIndiceToCombo({*it, nullptr, nullptr});
    }
    return nPrimero;
}

void VCLocalizadorDlg::AddIndiceToCombo(VCEntrada const &entrada)
{
    if (!GetIndiceDe(entrada).Existe())                   // its box isn't open
        return;
    QString szIcono;
    if (entrada.pIndice->GetTipo() == EMITipoMapObjeto::Indice)
        GetMimeSourceIcosIndice(entrada.pIndice, szIcono);
    else
        entrada.pIndice->GetMapInfoMimeSourceIcos(szIcono, 0);
    // The current row of the combo box is used as a position in m_entradas, so both must grow
    // together and keep the same order.
    m_entradas.append(entrada);
    const QString szNombre = entrada.pIndice->GetNombre();
    m_pIndices->addItem(QIcon(szIcono), szNombre.isEmpty() ? entrada.pIndice->GetIdentificador().GetTexto() : szNombre);
}

VCPVControlFormulario *VCLocalizadorDlg::CrearFormulario(VCMapObjeto const *pFormulario)
{
    // The unique_ptr deletes the page if it can't be initialised. Once addWidget() has made the
    // stacked widget its owner, release() prevents a second deletion.
    auto pPagina = std::make_unique<VCPVControlFormulario>();
    pPagina->m_bSubformularioEnDialogo = true;            // the form doesn't store the record
    pPagina->CreateShortcutEnterAceptar();
    pPagina->setFrameShape(QFrame::NoFrame);
    VCMainSucursalRun *pSucursal = ProcesadorClient_GetSucursal(m_pProcesador);
    VCIdentificadorRef tabla;
    const EMIOrigenDeDatos eOrigen = pFormulario->GetOrigen(tabla);
    // Stays false for a form with another origin or another table; the caller then gets null.
    bool bOK = false;
    if (eOrigen == EMIOrigenDeDatos::Ninguno) {
        auto *pProcesador = new VCProcesadorSinOrigenClient(pSucursal, pFormulario);
        pProcesador->SetDatosVariablesFrom(m_pProcesador);
        bOK = pPagina->InitSinOrigen(pProcesador);
    } else if (eOrigen == EMIOrigenDeDatos::Ficha && m_pRejilla->GetLista()->EsTuTablaOrigen(tabla)) {
        // The record must be of the grid's table, because BuscaFicha() locates the index within
        // the table of the form's record.
        auto *pProcesador = new VCProcesadorFichaClient(pSucursal, tabla);
        pProcesador->InitObjetoMain(pFormulario);
        pProcesador->SetDatosVariablesFrom(m_pProcesador);
        bOK = pPagina->InitOrigenFicha(pProcesador);
    }
    if (!bOK)
        return nullptr;
    m_pPaginas->addWidget(pPagina.get());
    connect(pPagina.get(), &VCPVControlFicha::contenidoChanged, this, &VCLocalizadorDlg::onInputFormularioChanged);
    VCEsperaServidor::ConectaDespues(pPagina.get(), &VCPVControlFicha::aceptado, this, [this] { accept(); });
    VCEsperaServidor::ConectaDespues(pPagina.get(), &VCPVControlFicha::cancelado, this, [this] { reject(); });
    return pPagina.release();
}

// --- Searches ----------------------------------------------------------------------------------------------------------

void VCLocalizadorDlg::onIndiceChanged(int nEntrada)
{
    // The combo box reports -1 when it has no current row.
    if (nEntrada < 0)
        return;
    VCEntrada const &entrada = m_entradas.at(nEntrada);
    m_pPaginas->setCurrentIndex(entrada.pFormulario ? m_pPaginas->indexOf(entrada.pFormulario) : 0);
    // The grid still shows the result for the previous index. Both indexes can have the same
    // prefix, for example an empty one, and BuscaClave() would then keep the old rows.
    m_baLastBusParte.reset();
    if (entrada.pFormulario)
        ResuelveEnFormulario(entrada);
    // Searches without the pause, after the formula values have reached the form. It also stops a
    // timer that is still running.
    onTimer();
}

void VCLocalizadorDlg::onInputTextoChanged(QString const &szTexto)
{
    // Emptying the field cancels the search and leaves the grid as it is. accept() then finds no
    // search due and takes the selected record without comparing it with the text.
    if (szTexto.isEmpty())
        m_timer.stop();
    else
        m_timer.start();
}

void VCLocalizadorDlg::onInputFormularioChanged() { m_timer.start(); }

void VCLocalizadorDlg::onTimer()
{
    // Needed for direct calls: accept() and eventFilter() take a running timer as a sign that a
    // search is due.
    m_timer.stop();
    if (m_pIndices->currentIndex() < 0)
        return;
    VCEntrada const &entrada = m_entradas.at(m_pIndices->currentIndex());
    if (entrada.pFormulario)
        BuscaFormulario(entrada);
    else
        BuscaTexto(entrada);
}

// Returns the values that the locator's formulas give for the first parts of a key, up to the first part without a formula.
QList<VCDato> VCLocalizadorDlg::Resuelve(VCEntrada const &entrada) const
{
    QList<VCDato> valores;
    if (!entrada.pDelLocalizador)
        return valores;
    // The formulas are computed by m_pProcesador, so it first needs the variables as they stand in
    // the form. This alters that processor although the method is const.
    if (entrada.pFormulario)
        m_pProcesador->SetDatosVariablesFrom(entrada.pFormulario->GetProcesadorInterno());
    VCListaFormulas const &formulas = GetFormulasDeResolucionIndiceLocalizador(entrada.pDelLocalizador);
    const int nPartes = qMin(formulas.size(), GetIndiceDe(entrada).GetPartesDeClave());
    // Stops at the first gap, because a key can only be searched from its beginning. With formulas
    // for parts 0, 1 and 3, the result has two values.
    for (int i = 0; i < nPartes && !formulas.at(i).IsEmpty(); i++)
        valores.append(m_pProcesador->CalcularFormula(formulas.at(i)));
    return valores;
}

// Writes these values into the form's record, if it has one. The user can change them there.
void VCLocalizadorDlg::ResuelveEnFormulario(VCEntrada const &entrada)
{
    VCClientFicha *pFicha = entrada.pFormulario->GetFicha();
    // A complex index is left out, because the position is looked up among the objects of the
    // record's own table.
    if (!pFicha || entrada.pIndice->GetTipo() != EMITipoMapObjeto::Indice)
        return;
    const QList<VCDato> valores = Resuelve(entrada);
    const int nIndice = pFicha->GetMapTabla()->LocalizaObjeto(entrada.pIndice);
    for (int i = 0; i < valores.size(); i++) {
        // A part for which no field is found is skipped, so its value doesn't appear in the form.
        if (const int nCampo = pFicha->m_pRegistro->LocalizaCampoParte(nIndice, i); nCampo >= 0)
            pFicha->SetCampo(nCampo, valores.at(i));
    }
    entrada.pFormulario->FichaToControles(-1);
}

// The text is the value of the first part without a formula. If all parts have one, it is the value of the last part.
void VCLocalizadorDlg::BuscaTexto(VCEntrada const &entrada)
{
    const VCIndiceLocalizador indice = GetIndiceDe(entrada);
    const QString szTexto = m_pTexto->text();
    if (indice.EsDePalabras()) {
        // The text is passed as a single value, and the locator's formulas play no role.
        BuscaPalabras(indice, {VCDato(szTexto)});
        return;
    }
    const QList<VCDato> fijos = Resuelve(entrada);
    // The text needs a part of its own, so at most all parts but the last are kept. In a key of
    // three parts, two formula values stay and the text becomes the third; of three formula
    // values, the last gives way to the text.
    const QList<VCDato> valores = fijos.mid(0, indice.GetPartesDeClave() - 1) << VCDato(szTexto);
    m_baLastBusParte.reset();                             // fills the grid again: it may have been sorted or filtered
    // The formula values limit the rows, while the text only decides which one is selected. With
    // the fixed value "A" and the text "ru", the grid lists all records for "A" and the selection
    // goes to the first key from "ru" on.
    BuscaClave(indice, indice.GetPrefijo(fijos), szTexto.isEmpty() ? QByteArray() : indice.GetClave(valores));
}

// If the form has a record of the index's table, searches by its fields. Otherwise the formulas
// compute the values, from the form's variables.
void VCLocalizadorDlg::BuscaFormulario(VCEntrada const &entrada)
{
    const VCIndiceLocalizador indice = GetIndiceDe(entrada);
    if (VCClientFicha *pFicha = indice.EsComplejo() ? nullptr : entrada.pFormulario->GetFicha()) {
        BuscaFicha(entrada, indice, *pFicha);
        return;
    }
    const QList<VCDato> valores = Resuelve(entrada);
    if (indice.EsDePalabras())
        BuscaPalabras(indice, valores);
    else
        BuscaClave(indice, indice.GetPrefijo(valores), indice.GetClave(valores));
}

void VCLocalizadorDlg::BuscaFicha(VCEntrada const &entrada, VCIndiceLocalizador const &indice, VCClientFicha &ficha)
{
    VCRegistro &registro = *ficha.m_pRegistro;
    const int nIndice = ficha.GetMapTabla()->LocalizaObjeto(entrada.pIndice);
    // Only the number of formula values matters here. The values themselves are taken from the
    // record, where the user may have changed them.
    const int nFijas = Resuelve(entrada).size();
    if (indice.EsDePalabras()) {
        QList<VCDato> palabras;
        for (int i = 0; i < indice.GetPartesDeClave(); i++) {
            if (QString szParte; registro.GetCampoParte(nIndice, i, szParte))
                palabras.append(VCDato(szParte));
        }
        BuscaPalabras(indice, palabras);
    } else if (registro.CalcularClaves(nIndice)) {
        // Only the first key counts if the record yields several for this index.
        const QByteArray clave = registro.GetKeydirArray(nIndice)->GetEntrada(0);
        // The parts with formulas limit the rows; the remaining fields only choose the selected
        // one, as the text does in BuscaTexto().
        BuscaClave(indice, clave.left(GetParteLongitudClaveIndice(entrada.pIndice, nFijas)), clave);
    } else {
        // Without a calculated key, the empty prefix lists the whole index and the lowest key
        // leads to its first record.
        BuscaClave(indice, QByteArray(), indice.GetClave({}));
    }
}

void VCLocalizadorDlg::BuscaPalabras(VCIndiceLocalizador const &indice, QList<VCDato> const &palabras)
{
    auto pFichas = std::make_unique<VCTabladir>();
    // If all words are blank, or there are none, no search is made and the empty list clears the
    // grid.
    if (std::any_of(palabras.begin(), palabras.end(), [](VCDato const &palabra) { return !palabra.GetTexto().trimmed().isEmpty(); }))
        indice.BuscaPalabras(palabras, true, *pFichas);
    m_pRejilla->SetTabladir(pFichas.release());
    if (m_pRejilla->listSize())
        m_pRejilla->SelectPundir(0);
}

// Fills the grid with the records whose keys begin with prefijo, and selects the first one from
// clave on. If clave is empty, selects none.
void VCLocalizadorDlg::BuscaClave(VCIndiceLocalizador const &indice, QByteArray const &prefijo, QByteArray const &clave)
{
    // An m_baLastBusParte without a value differs from any prefix, even an empty one, so the rows
    // are read again after a reset(). If the prefix is the same, the rows stay and only the
    // selection moves.
    if (m_baLastBusParte != prefijo) {
        auto pFichas = std::make_unique<VCTabladir>();
        const bool bLeidas = indice.BuscaPrefijo(prefijo, *pFichas);
        m_pRejilla->SetTabladir(pFichas.release());
        // After a failed read nothing is remembered, so the next search tries again even with the
        // same prefix.
        m_baLastBusParte = bLeidas ? std::optional(prefijo) : std::nullopt;
        if (!bLeidas)
            return;
    }
    // The record found can lie beyond the prefix, for example if the text sorts after the last
    // listed key. It then has no position in the grid and the selection is cleared.
    const unsigned int nPosicion = clave.isEmpty() ? VCPVControl::SinPosicion : m_pRejilla->GetPosicion(indice.BuscaDesde(clave));
    QTableView *pVista = m_pRejilla->GetVista();
    if (nPosicion == VCPVControl::SinPosicion) {
        // clear() drops the current index as well as the selected row.
        pVista->selectionModel()->clear();
    } else {
        m_pRejilla->SelectPundir(nPosicion);
        pVista->scrollTo(pVista->currentIndex(), QAbstractItemView::PositionAtTop);      // so that the next records are visible, too
    }
}

// --- Selecting a record ------------------------------------------------------------------------------------------------

void VCLocalizadorDlg::MueveFila(int nTecla)
{
    if (nTecla == Qt::Key_Up && m_pRejilla->GetDirActual()) {
        m_pRejilla->prevCurrentSelect();
    } else if (nTecla == Qt::Key_Down) {
        m_pRejilla->nextCurrentSelect();
    } else if ((nTecla == Qt::Key_PageUp || nTecla == Qt::Key_PageDown) && m_pRejilla->listSize()) {
        QTableView *pVista = m_pRejilla->GetVista();
        pVista->verticalScrollBar()->triggerAction(nTecla == Qt::Key_PageUp ? QScrollBar::SliderPageStepSub : QScrollBar::SliderPageStepAdd);
        // Selects the row that is at the top after scrolling. rowAt() gives -1 if there is no row
        // at that place, which becomes 0. The listSize() test above keeps the upper limit from
        // falling below 0.
        m_pRejilla->SelectPundir(unsigned(qBound(0, pVista->rowAt(0), m_pRejilla->listSize() - 1)));
    }
}

bool VCLocalizadorDlg::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    // Other objects and events give 0, which equals none of the keys below. The cast is made only
    // after the event type has been tested.
    const int nTecla = pObjeto == m_pTexto && pEvento->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(pEvento)->key() : 0;
    const bool bReturn = nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter;
    const bool bMueve = nTecla == Qt::Key_Up || nTecla == Qt::Key_Down || nTecla == Qt::Key_PageUp || nTecla == Qt::Key_PageDown;
    if (bMueve && m_timer.isActive())
        onTimer();                                        // searches first: the key applies to the result
    // Return has no effect here if no search is due and no record is current, so the dialog stays
    // open.
    if (bMueve)
        MueveFila(nTecla);
    else if (bReturn && (m_timer.isActive() || m_pRejilla->GetDirActual()))
        accept();
    // The keys handled above are passed on too, not swallowed here.
    return QDialog::eventFilter(pObjeto, pEvento);
}

void VCLocalizadorDlg::onSelectFichaRejilla(QModelIndex const &index)
{
    if (!index.isValid())
        return;
    m_timer.stop();                                       // the user has selected a visible record: no more searching
    accept();
}

// Returns true if the record matches the typed text. Ignores accents, case and punctuation, like the index: "ruiz romero
// pablo" matches "RUIZ ROMERO, Pablo". Also returns true if the text isn't the beginning of a single part of the key.
bool VCLocalizadorDlg::EsLoTecleado(VCClientFicha const &hallada) const
{
    VCEntrada const &entrada = m_entradas.at(m_pIndices->currentIndex());
    const VCIndiceLocalizador indice = GetIndiceDe(entrada);
    // The same cut as in BuscaTexto(), so fijos.size() is the zero-based number of the part that
    // the text stands for: 2 in a key of three parts with two or three formula values.
    const QList<VCDato> fijos = Resuelve(entrada).mid(0, indice.GetPartesDeClave() - 1);
    VCDato suyo;
    // The kinds of index whose keys have no single part to compare are sorted out first.
    // GetCampoParte() comes last because it needs a valid part number, and it fills suyo for the
    // comparison below.
    if (entrada.pFormulario || indice.EsComplejo() || indice.EsDePalabras() || indice.GetTipo() == EMITipoIndice::MultiplesClaves
        || GetModoParteIndice(GetParteIndice(entrada.pIndice, fijos.size())) == EMIModoParteIndice::Formula
        || !hallada.m_pRegistro->GetCampoParte(hallada.GetMapTabla()->LocalizaObjeto(entrada.pIndice), fijos.size(), suyo))
        return true;
    QString szTecleado = m_pTexto->text();
    if (suyo.GetTipo() == VCDato::eTexto) {               // keys only contain the beginning of a text
        // Combining marks (\pM) count as part of a word, so a decomposed accent doesn't split it
        // before QuitarAcentos() runs.
        static const QRegularExpression signos(QStringLiteral("[^\\pL\\pM\\pN]+"));
        // The added space lets a text match that ends in a sign: "pablo." becomes "PABLO ", and so
        // does the value "Pablo" with its space.
        QString szSuyo = suyo.GetTexto() + QLatin1Char(' ');
        for (QString *psz : {&szTecleado, &szSuyo})
            QuitarAcentos(*psz = psz->toUpper().replace(signos, QStringLiteral(" ")));
        // A text made up only of signs, such as "--", shrinks to one space and counts as no match.
        return szTecleado != QLatin1String(" ") && szSuyo.startsWith(szTecleado);
    }
    if (suyo.GetTipo() == VCDato::eTiempo && !szTecleado.contains(QLatin1Char(':')))
        suyo = suyo.GetFecha();                           // only a date was typed: ignores the time
    // Compares key bytes, not texts, so different notations that lead to the same key are equal.
    return indice.GetClave(fijos + QList<VCDato>{szTecleado}) == indice.GetClave(fijos + QList<VCDato>{suyo});
}

void VCLocalizadorDlg::accept()
{
    // Must be read before onTimer(), which stops the timer; the value is needed again after the
    // record has been read.
    const bool bBusca = m_timer.isActive();
    if (bBusca) {
        onTimer();
        m_pTexto->selectAll();                            // the next text replaces it
        // The search found nothing to select, so the dialog stays open for another text.
        if (!m_pRejilla->GetDirActual())
            return;
    }
    VCMotivoFallo motivo;
    // The cast holds because Init() gives the grid a VCProcesadorListaClient. The record is read
    // into a local object, not into the list's own.
    VCClientFicha elegida(*static_cast<VCProcesadorListaClient *>(m_pRejilla->GetLista())->GetClientFicha());
    // If no search was due and no record is current, nothing is read and the dialog still closes;
    // the caller then gets an empty record.
    if (m_pRejilla->GetDirActual() && !elegida.Leer(m_pRejilla->GetDirActual())) {
        motivo.Avisa(tr("No se ha podido leer la ficha seleccionada"));  // an empty record would clear the caller's pointer field
        return;
    }
    // BuscaClave() selects the first key that isn't lower than the text, so "ruit" can lead to
    // "RUIZ". A second accept() finds the timer stopped, skips this test and takes the record.
    if (bBusca && !EsLoTecleado(elegida))
        return;                                           // the user sees the result, and can accept it with Return
    QDialog::accept();
}

VCProcesadorFichaClient *VCLocalizadorDlg::CrearProcesadorFichaSalida()
{
    // The record that accept() read was local to it, so the current one is read again into the new
    // processor. A position of 0 means that none is selected, and the record stays empty.
    auto *pSalida = static_cast<VCProcesadorFichaClient *>(m_pRejilla->GetLista()->CrearProcesadorFichaMismaTabla());
    if (const unsigned int nDir = m_pRejilla->GetDirActual())
        pSalida->GetFicha()->Leer(nDir);
    return pSalida;
}
