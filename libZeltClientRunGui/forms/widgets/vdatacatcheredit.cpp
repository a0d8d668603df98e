/*
 * Finds a record of one table by the text of one field and keeps it as the selected record. Init()
 * comes first: it fixes the table, the field, the view and the source of the subindexer's values.
 * A typed text passes through FinalEdicion() to BuscaTecleado(), which searches the index with
 * BuscaLee() or, while a script's list is set, scans that list with BuscaEnLista(). EsLoTecleado()
 * then decides whether the hit matches the text. SetFicha() takes over a match, and AvisaCambio()
 * emits the signal afterwards.
 */
#include "vdatacatcheredit.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/subindexador.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/forms/control.h"
#include "catalogue/grids/columna.h"
#include "controls/models/limitesdecampo.h"
#include "controls/vcpvcontrollista.h"
#include "formula/vccalculador.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "records/vckeydirarray.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/records/vregister.h"
#include "session/vcmotivofallo.h"
#include <QKeyEvent>
#include <QLineEdit>

VDataCatcherEdit::VDataCatcherEdit(QWidget *pParent)
    : VCEdicionBuscadora(pParent)
{
}

// Defined here because the unique_ptr needs the complete VCClientFicha to delete it; the header
// only declares that class.
VDataCatcherEdit::~VDataCatcherEdit() = default;

// --- Settings ----------------------------------------------------------------------------------------------------------

void VDataCatcherEdit::Init(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idCampo)
{
    m_pFicha = std::make_unique<VCClientFicha>(pSucursal, tabla);
    m_nCampo = m_pFicha->m_pRegistro ? m_pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo) : -1;
    // Keeps the rule that a non-null m_pFicha has a record and a valid m_nCampo, so the other
    // methods test only m_pFicha.
    if (m_nCampo < 0)
        m_pFicha.reset();
}

void VDataCatcherEdit::Init(VCMapObjeto const *pObjeto, VCProcesador *pProcesador)
{
    m_pProcesador = pProcesador;
    m_pFichaEditada = nullptr;
    InitObjeto(pObjeto, ProcesadorClient_GetSucursal(pProcesador));
}

void VDataCatcherEdit::Init(VCMapObjeto const *pObjeto, VCClientFicha *pFicha)
{
    // CalculaEnSubindexador() prefers the processor, so one left from an earlier Init() would win
    // over this record.
    m_pProcesador = nullptr;
    m_pFichaEditada = pFicha;
    InitObjeto(pObjeto, pFicha->GetSucursal());
}

void VDataCatcherEdit::InitObjeto(VCMapObjeto const *pObjeto, VCMainSucursalRun *pSucursal)
{
    m_pObjeto = pObjeto;
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Control) {
        Init(pSucursal, GetTablaApuntadaControl(pObjeto), GetIDCampoDeLaTablaApuntadaControl(pObjeto));
        SetAutocompletar(GetAutocompletarControl(pObjeto));
        m_idVista = GetIDObjetoPVCListaControl(pObjeto);
    } else if (pObjeto->GetTipo() == EMITipoMapObjeto::Columna) {
        Init(pSucursal, GetTablaApuntadaColumna(pObjeto), GetIDCampoDeLaTablaApuntadaColumna(pObjeto));
        SetAutocompletar(GetAutocompletarColumna(pObjeto));
        m_idVista = GetIDObjetoPVCListaColumna(pObjeto);
    } else {
        m_pFicha.reset();
        SetAutocompletar(false);
    }
    // Also drops the view of an earlier Init() when the new object has no table, so
    // hasListDataView() returns false.
    if (!m_pFicha || !m_idVista.GetMapObjeto())
        m_idVista = VCIdentificadorTotal();
}

VCMapObjeto const *VDataCatcherEdit::GetMOCampo() const { return m_pFicha ? GetCampo(m_pFicha->GetMapTabla(), m_nCampo) : nullptr; }

VCDato VDataCatcherEdit::CalculaEnSubindexador(VCFormula const &formula) const
{
    if (m_pProcesador)
        return m_pProcesador->CalcularFormula(formula);
    return m_pFichaEditada ? m_pFichaEditada->m_pCalculador->Calcular(formula) : VCDato();
}

// If several subindexers are active, uses the last one.
VCMapObjeto const *VDataCatcherEdit::CalculaIndice()
{
    const QList<VCMapObjeto const *> activos = GetSubindexadoresActivos();
    m_pSubindexador = activos.isEmpty() ? nullptr : activos.last();
    return m_pSubindexador ? GetIndiceSubindexador() : GetIndiceDelCampo(m_pFicha->GetMapTabla(), GetMOCampo()->GetIdentificador());
}

// If the values of the subindexer result in no key, the list stays empty.
bool VDataCatcherEdit::LlenaVistaDatos(VCTabladir &candidatas) const
{
    // A subindexer with formulas but no key must not list the whole index. Returning true with
    // candidatas untouched means an empty list, whereas false would mean a failed search. A
    // subindexer without formulas limits nothing and is read as usual.
    const bool bNinguna = m_pSubindexador && m_claveLista.isEmpty() && !GetFormulasDeResolucionSubindexador(m_pSubindexador).isEmpty();
    return bNinguna || VCEdicionBuscadora::LlenaVistaDatos(candidatas);
}

// --- The record --------------------------------------------------------------------------------------------------------

unsigned int VDataCatcherEdit::GetDirElegido() const { return m_pFicha ? m_pFicha->GetDir() : 0; }

// A record of another table counts as null and clears the field. Emits no signal: callers that
// need one call AvisaCambio() afterwards.
void VDataCatcherEdit::SetFicha(VCClientFicha *pFicha)
{
    if (!m_pFicha)
        return;
    TimerStop();
    if (pFicha && pFicha->GetMapTabla() == m_pFicha->GetMapTabla())
        m_pFicha->CopyFrom(pFicha);
    else
        m_pFicha->Init();
    UpdateControl();
}

void VDataCatcherEdit::SetFichaInicial(VCFormula const &puntero, VCClientFicha *pFicha)
{
    // Anything but a plain field formula, or a null record, leaves pCampo null and so clears the
    // field.
    VCMapObjeto const *pCampo = pFicha && puntero.GetClase() == VCFormula::eCampo ? GetMapCampoFormula(puntero, pFicha->GetMapTabla()) : nullptr;
    SetFicha(pCampo ? static_cast<VCClientFicha *>(pFicha->TicarMaestro(pCampo->GetIdentificador())) : nullptr);
}

void VDataCatcherEdit::Elige(VCClientFicha &elegida) { SetFicha(&elegida); }

void VDataCatcherEdit::clear()
{
    // Needed for a field without a table, where SetFicha() returns before it touches the text.
    QAbstractSpinBox::clear();
    SetFicha(nullptr);
}

void VDataCatcherEdit::UpdateControl()
{
    QString szTexto;
    if (!m_pFicha->m_pRegistro->IsEmpty())                // an empty number field would show 0
        m_pFicha->GetCampo(m_nCampo, szTexto);
    // setText() would move the cursor and drop the selection even for an equal text. As it is
    // skipped then, the modified flag has to be reset separately.
    if (lineEdit()->text() != szTexto)
        lineEdit()->setText(szTexto);
    lineEdit()->setModified(false);
}

void VDataCatcherEdit::AvisaCambio()
{
    EditToVistaDatos();
    emit valueChanged();
}

bool VDataCatcherEdit::getRegister(VRegister *pRegister) { return pRegister && m_pFicha && pRegister->CopiaDe(m_pFicha.get()); }

bool VDataCatcherEdit::setRegister(VRegister *pRegister)
{
    auto *pFicha = static_cast<VCClientFicha *>(pRegister ? pRegister->GetFicha() : nullptr);
    // Unlike SetFicha(), refuses a record of another table and leaves the selected one as it is.
    if (!pFicha || !m_pFicha || pFicha->GetMapTabla() != m_pFicha->GetMapTabla())
        return false;
    SetFicha(pFicha);
    AvisaCambio();
    return true;
}

void VDataCatcherEdit::setRegisterList(VCKorlanRegisterListObjectForScript *pVRL)
{
    if (!pVRL || !m_pFicha || pVRL->GetMapTabla() != m_pFicha->GetMapTabla() || !CreaVistaDatos())
        return;
    m_bListaFija = true;
    // A copy, because PonListaEnVista() takes ownership while the script's list keeps its own
    // records.
    PonListaEnVista(new VCTabladir(pVRL->GetProcesador()->GetTabladir()));
}

void VDataCatcherEdit::cancelRegisterList()
{
    if (std::exchange(m_bListaFija, false))
        updateListDataView();
}

// --- Searches. They read into another VCClientFicha, not into m_pFicha ---------------------------------------------------

// Searches the index from the key of ficha on.
bool VDataCatcherEdit::BuscaLee(VCClientFicha &ficha, EModo eModo)
{
    VCMapObjeto const *pIndice = CalculaIndice();
    if (!pIndice)
        return false;
    VCRegistro &registro = *ficha.m_pRegistro;
    // Must follow CalculaIndice(), which sets m_pSubindexador. For client 12 and an index of
    // client and plate, the key then begins with 12, and the typed plate follows.
    ResuelveSubindexador(registro);
    const int nIndice = ficha.GetMapTabla()->LocalizaObjeto(pIndice);
    const QByteArray clave = registro.CalcularClaves(nIndice) ? registro.GetKeydirArray(nIndice)->GetEntrada(0)
                                                              : QByteArray(registro.GetKeylenIndice(nIndice), '\0');
    // The search can run past the subindexer's records: after the last plate of client 12 comes
    // one of client 13, which the check rejects.
    return ficha.BuscaLeeKey(pIndice->GetIdentificador(), clave.constData(), eModo) && CompruebaSubindexador(registro);
}

// Returns the number of the first record, from place nDesde on, whose field contains clave; 0: none. eDesde also accepts a
// greater number, or a text that begins with clave. eHasta also accepts the record before the first greater text.
unsigned int VDataCatcherEdit::BuscaEnLista(VCDato clave, EModo eModo, unsigned int nDesde) const
{
    // Needs the list. BuscaTecleado() gets here only with m_bListaFija, which setRegisterList()
    // sets after CreaVistaDatos() has succeeded.
    VCProcesadorLista *pLista = m_pLista->GetLista();
    VCTabladir const &fichas = pLista->GetTabladir();
    for (unsigned int n = nDesde, nLeidas = nDesde; n < fichas.GetCuenta(); n++) {
        if (n >= nLeidas)
            nLeidas = pLista->OptimizaLecturas(n);
        VCDato valor;
        if (!fichas.GetDir(n) || !pLista->LeerFicha(fichas.GetDir(n)))
            continue;
        pLista->GetCampo(m_nCampo, valor);
        // With 10, 40 and 70 in the list and 50 as clave, eDesde returns the record with 70, and
        // the other modes return 0.
        if (clave.GetTipo() != VCDato::eTexto) {
            if (valor == clave || (eModo == eDesde && clave < valor))
                return fichas.GetDir(n);
            continue;
        }
        // With Ana, Marta and Pedro in the list and "mar" as clave, eDesde returns Marta, which
        // begins with it. eHasta returns Ana, because Marta is the first greater text. eIgual
        // finds nothing.
        const int nOrden = valor.GetTexto().compare(clave.GetTexto(), Qt::CaseInsensitive);
        if (nOrden == 0 || (eModo == eDesde && valor.GetTexto().startsWith(clave.GetTexto(), Qt::CaseInsensitive)))
            return fichas.GetDir(n);
        if (nOrden > 0 && eModo == eHasta && n > 0)
            return fichas.GetDir(n - 1);
    }
    return 0;
}

bool VDataCatcherEdit::BuscaTecleado(VCClientFicha &ficha, EModo eModo)
{
    ficha.m_pRegistro->SetCampo(m_nCampo, ConSignosDelCampo(GetMOCampo(), lineEdit()->text().trimmed()));
    if (!m_bListaFija)
        return BuscaLee(ficha, eModo);
    VCDato clave;
    // Reads the typed text back as a value of the field, so that BuscaEnLista() can compare
    // numbers as numbers.
    ficha.m_pRegistro->GetCampo(m_nCampo, clave);
    const auto buscaDesde = [&](EModo eModo, unsigned int nDesde) {
        const unsigned int nDir = BuscaEnLista(clave, eModo, nDesde);
        return nDir && ficha.Leer(nDir);
    };
    const unsigned int nActual = m_pLista->GetDirActual() ? m_pLista->GetCurrentPundir() : 0;
    // An exact hit anywhere in the list goes before a longer one: "mar" selects Mar even if Marta
    // stands above it. The current row comes first, so that among equal names the selected record
    // stays.
    if (eModo == eDesde && (buscaDesde(eIgual, nActual) || buscaDesde(eIgual, 0)))
        return true;
    const bool bHallada = buscaDesde(eModo, nActual);
    // A hit below the current row may have skipped a better one above. With 10, 20 and 30 in the
    // list, 30 current and 15 typed, eDesde first finds 30, which isn't 15, and then 20 from the
    // top.
    return nActual && !(bHallada && EsLoTecleado(ficha)) ? buscaDesde(eModo, 0) : bHallada;
}

bool VDataCatcherEdit::EsLoTecleado(VCClientFicha &ficha)
{
    const QString szTecleado = ConSignosDelCampo(GetMOCampo(), lineEdit()->text().trimmed());
    const auto coincide = [&](QString const &szSuyo, bool bEntero) {
        const QString szBuscado = SinAcentos(szTecleado), szHallado = SinAcentos(szSuyo.trimmed());
        // With autocompletion "mar" accepts María, as MARIA begins with MAR. Without it, or if
        // bEntero is set, only the whole name matches.
        return m_bAutocompletar && !bEntero ? szHallado.startsWith(szBuscado) : szHallado == szBuscado;
    };
    // Without an index only the hit itself is checked, so no record from outside a script's list
    // can replace it.
    return EsLaTecleada(ficha, m_nCampo, szTecleado, m_bListaFija ? nullptr : CalculaIndice(), coincide);
}

bool VDataCatcherEdit::FinalEdicion()
{
    TimerStop();
    if (!m_pFicha)
        return false;
    lineEdit()->setModified(false);
    const int nTecleado = lineEdit()->text().trimmed().size();
    const bool bOtraPalabra = lineEdit()->text().endsWith(' ');              // the next word will follow the blank
    VCClientFicha hallada(*m_pFicha);
    // Has to exist before the search, whose failure it records.
    VCMotivoFallo motivo;
    // An empty text needs no search and counts as found, so the user gets no message about it.
    const bool bHallada = !nTecleado || (BuscaTecleado(hallada, eDesde) && EsLoTecleado(hallada));
    AvisaDespues(motivo);
    motivo.DejaDeOir();
    if (motivo.EsDeRed()) {                               // unknown whether there is such a record: keeps the old one
        UpdateControl();
        // True keeps onEditingFinished() from discarding the text.
        return true;
    }
    if (!bHallada) {
        lineEdit()->setModified(true);                    // leaving the field will inform the user
        const bool bHabia = GetDirElegido();
        // Not SetFicha(nullptr), which would delete the text while the user is still typing it.
        // The signal goes out only if a record was selected, so further keys in an unknown text
        // don't repeat it.
        m_pFicha->Init();
        if (bHabia)
            AvisaCambio();
        return false;
    }
    SetFicha(&hallada);
    // Selects the completed part, which the next key replaces: for "mar" and Marta the selection
    // starts at 3 and covers "ta". For "mar " and Mar Azul it starts at 4, so the blank stays. Qt
    // cuts the excessive length at the end of the text.
    if (m_bAutocompletar && SigueEnEl() && nTecleado < lineEdit()->text().size())
        lineEdit()->setSelection(nTecleado + bOtraPalabra, lineEdit()->text().size());
    AvisaCambio();
    return true;
}

void VDataCatcherEdit::onEditingFinished()
{
    TimerStop();
    // A successful FinalEdicion() has reset the flag, so a record found while typing isn't
    // searched again. After a failure the flag is set, and the text gets a last search before it
    // is discarded.
    if (lineEdit()->isModified() && !Busca())
        DescartaTexto();
}

void VDataCatcherEdit::keyPressEvent(QKeyEvent *pEvento)
{
    if (pEvento->key() == Qt::Key_Return || pEvento->key() == Qt::Key_Enter)
        onEditingFinished();                              // Return resets the modified flag of the text
    VCEdicionBuscadora::keyPressEvent(pEvento);
}

// Moves by one record, whatever nPasos is. Up selects the previous record in an alphabetical
// order, but the next one in a numerical order.
void VDataCatcherEdit::stepBy(int nPasos)
{
    TimerStop();
    if (!m_pFicha)
        return;
    // Down in a text field gives false == false, hence forward; in a number field it gives false
    // == true, hence back.
    const bool bAdelante = (nPasos > 0) == EsCampoNumerico(GetMOCampo());
    const bool bTecleado = !lineEdit()->text().isEmpty() && (lineEdit()->isModified() || !GetDirElegido());
    VCClientFicha hallada(*m_pFicha);
    // A step without typing starts from the key of the selected record; a typed text is put into
    // hallada by BuscaTecleado() instead.
    if (!bTecleado && !lineEdit()->text().isEmpty())
        hallada.CopyFrom(m_pFicha.get());
    if (m_bListaFija && !bTecleado) {                     // selecting in the list also selects the record
        bAdelante ? m_pLista->nextCurrentSelect() : m_pLista->prevCurrentSelect();
    } else if (bTecleado ? BuscaTecleado(hallada, bAdelante ? eDesde : eHasta) : BuscaLee(hallada, bAdelante ? eSiguiente : eAnterior)) {
        // If the search finds nothing, as at either end of the index, the field keeps its record
        // and emits no signal.
        SetFicha(&hallada);
        AvisaCambio();
    }
    // The next key then replaces the whole text.
    selectAll();
}
