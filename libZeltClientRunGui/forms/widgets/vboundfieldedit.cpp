/*
 * Edits a pointer field through the text of the record, or static table item, to which it points.
 * Init() determines the field and must precede SetFicha(), which copies the record into m_pFicha;
 * searches and steps work on this copy, and GetFichaMaestro() carries the chosen master to the
 * caller's record. The modified flag of the line edit tells typed text from shown text:
 * FinalEdicion() looks typed text up, and UpdateControl() shows the result and resets the flag.
 * IsValid() then decides whether the focus may leave and whether the record may be saved.
 */
#include "vboundfieldedit.h"
#include "boxes/registry/vcmapestibador.h"
#include "campotecleado.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/columna.h"
#include "catalogue/forms/control.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "catalogue/grids/titancol.h"
#include "controls/models/limitesdecampo.h"
#include "formula/vccalculador.h"
#include "numeros.h"
#include "records/alfabetosalfa.h"
#include "processes/vcprocesador.h"
#include "records/vcreglasregistro.h"
#include "records/vcregistro.h"
#include "protocol/llamadaremota.h"
#include "script/records/vregister.h"
#include "records/vcclientficha.h"
#include "session/vcmotivofallo.h"
#include <QApplication>
#include <QKeyEvent>
#include <QLineEdit>
#include <QScopedValueRollback>
#include <QTimer>
#include <QVariant>
#include <QWheelEvent>

VBoundFieldEdit::VBoundFieldEdit(QWidget *pParent)
    : VCEdicionBuscadora(pParent)
{
    setFocusPolicy(Qt::StrongFocus);
    // textEdited comes only from the user's typing, so a setText() from UpdateControl() opens no
    // popup.
    connect(lineEdit(), &QLineEdit::textEdited, this, [this] {
        const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);      // the search itself reports failures
        showPopup();
    });
    // textChanged also follows setText(), so this state keeps up with changes made by the program.
    // With m_nModoValidar 0 it is always passed as false.
    connect(lineEdit(), &QLineEdit::textChanged, this, [this] { PonSinLeer(lineEdit(), this, m_nModoValidar && lineEdit()->isModified()); });
    installEventFilter(this);                             // for Return and FocusOut; see eventFilter()
}

VBoundFieldEdit::~VBoundFieldEdit() = default;

// --- Settings ----------------------------------------------------------------------------------------------------------

static QAbstractSpinBox::ButtonSymbols Botones(EMITipoBotonesSpinBox eTipo)
{
    return eTipo == EMITipoBotonesSpinBox::SegunEstilo ? QAbstractSpinBox::PlusMinus
        : eTipo == EMITipoBotonesSpinBox::Ocultos      ? QAbstractSpinBox::NoButtons
                                                       : QAbstractSpinBox::UpDownArrows;
}

// Finds the pointer field and the shown field for a field, column, control or column title. An
// empty m_idContenido means that the code in the pointer field itself is shown. Does not touch
// m_pFicha.
void VBoundFieldEdit::Init(VCMapObjeto const *pObjeto, VCProcesador *pProcesador)
{
    m_pObjeto = pObjeto;
    m_pProcesador = pProcesador;
    m_pEstatica = nullptr;
    m_bNumerico = false;
    m_idContenido = VCIdentificadorPrimario();
    VCMapObjeto const *pPuntero = nullptr;
    switch (pObjeto->GetTipo()) {
    case EMITipoMapObjeto::Campo:
        pPuntero = pObjeto;
        if (VCMapObjeto const *pTabla = GetMapTablaEnlazada(pPuntero); pTabla && GetCampoNombre(pTabla))
            m_idContenido = GetCampoNombre(pTabla)->GetIdentificador();
        break;
    case EMITipoMapObjeto::Columna:
        pPuntero = GetCampoPunteroContenidoColumna(pObjeto, &m_idContenido);
        setAlignment(GetAlineamientoTextoCuerpo(pObjeto));
        SetAutocompletar(GetAutocompletarColumna(pObjeto));
        SetModoValidar(int(GetModoValidarEnlazadoColumna(pObjeto)));
        setButtonSymbols(Botones(GetTipoBotonesSpinBoxColumna(pObjeto)));
        m_idVista = GetIDObjetoPVCListaColumna(pObjeto);
        break;
    case EMITipoMapObjeto::Control:
        pPuntero = GetCampoPunteroContenidoControl(pObjeto, &m_idContenido);
        setAlignment(GetAlineamientoQtControl(pObjeto));
        SetAutocompletar(GetAutocompletarControl(pObjeto));
        SetModoValidar(int(GetModoValidarEnlazadoControl(pObjeto)));
        setButtonSymbols(Botones(GetTipoBotonesControl(pObjeto)));
        m_idVista = GetIDObjetoPVCListaControl(pObjeto);
        break;
    case EMITipoMapObjeto::TitanCol:
        pPuntero = GetCampoPunteroContenidoTitanCol(pObjeto, &m_idContenido);
        break;
    default: break;
    }
    if (!pPuntero || GetTipoCampoPuntero(pPuntero) == EMITipoCampoPuntero::Estatica || !m_idVista.GetMapObjeto())
        m_idVista = VCIdentificadorTotal();
    if (!pPuntero)
        return;
    m_idPuntero = pPuntero->GetIdentificador();
    // The value is then an item's identifier and there is no linked record. m_bNumerico stays
    // false.
    if (GetTipoCampoPuntero(pPuntero) == EMITipoCampoPuntero::Estatica) {
        m_pEstatica = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pPuntero));
        return;
    }
    VCMapObjeto const *pTabla = GetMapTablaEnlazada(pPuntero);
    VCMapObjeto const *pContenido = pTabla ? GetCampoByIDPrimario(pTabla, m_idContenido) : nullptr;
    // Without a shown field the text is the code, which counts as a number. This affects the
    // direction of stepBy(), and IsValid(), which takes "0" as empty.
    m_bNumerico = !pContenido || EsCampoNumerico(pContenido);
}

// Computes the settings that depend on the record.
void VBoundFieldEdit::LeeAjustes()
{
    // An empty formula means "not set": no text, or the number given as nSin. Decimals of -1
    // therefore stand for no fixed number of decimals.
    const auto texto = [this](VCFormula const &formula) { return formula.IsEmpty() ? QString() : CalcularFormula(formula).GetTexto(); };
    const auto decimales = [this](VCFormula const &formula, int nSin) { return formula.IsEmpty() ? nSin : CalcularFormula(formula).GetValor().toInt32(); };
    if (m_pObjeto->GetTipo() == EMITipoMapObjeto::Columna && m_bNumerico) {
        m_nDecimales = decimales(GetDecimalesColumna(m_pObjeto), -1);
        m_nFormato = int(GetFormatoNumericoCuerpoColumna(m_pObjeto));
        m_szPrefijo = texto(GetPrefijoColumna(m_pObjeto));
        m_szSufijo = texto(GetSufijoColumna(m_pObjeto));
    } else if (m_pObjeto->GetTipo() == EMITipoMapObjeto::Control) {
        // Without a formula the present read-only state is left alone.
        if (!GetSoloLecturaControl(m_pObjeto).IsEmpty())
            setReadOnly(!CalcularFormula(GetSoloLecturaControl(m_pObjeto)).GetValor().IsZero());
        if (GetTipoControl(m_pObjeto) != EMITipoControl::EdicionNumerica)
            return;
        int nDecimales = -1;                              // remains -1 for a text, which is shown unchanged
        double dMinimo, dMaximo;
        // Only the decimals are used, as the default for an empty formula; the limits are ignored.
        GetInfoNumericoContenidoControl(m_pObjeto, nDecimales, dMinimo, dMaximo);
        m_nDecimales = decimales(GetDecimalesControl(m_pObjeto), nDecimales);
        m_nFormato = int(GetFormatoNumericoControl(m_pObjeto));
        m_szPrefijo = texto(GetPrefijoControl(m_pObjeto));
        m_szSufijo = texto(GetSufijoControl(m_pObjeto));
    }
}

VCDato VBoundFieldEdit::CalcularFormula(VCFormula const &formula) const
{
    // Without a processor the formula is calculated on m_pFicha, so SetFicha() must have filled it
    // before it calls LeeAjustes().
    return m_pProcesador ? m_pProcesador->CalcularFormula(formula) : m_pFicha->m_pCalculador->Calcular(formula);
}

// Other values, such as 3 or -1, become 0, with which LeeLoTecleado() looks nothing up.
void VBoundFieldEdit::SetModoValidar(int nModo) { m_nModoValidar = nModo >= 0 && nModo <= 2 ? nModo : 0; }

// --- Record ------------------------------------------------------------------------------------------------------------

void VBoundFieldEdit::SetFicha(VCClientFicha *pFicha)
{
    // The focus is on its way back to this field, see eventFilter(). A new record now would
    // replace the text that the user is to correct.
    if (m_bDevolverFoco)
        return;
    // True: the typed text names no record, or wasn't looked up. It stays, so that the user can correct it.
    const bool bDeNadie = pFicha && (!IsValid() || lineEdit()->isModified()) && TieneOtroTexto() && m_pFicha->GetDir() == pFicha->GetDir();
    // bDeNadie has to be computed before this point, as it compares the text with the old
    // m_pFicha. m_pMaestro comes from that record too, so it is dropped before the record is reset
    // or replaced.
    TimerStop();
    m_pMaestro = nullptr;
    m_nCampo = -1;
    if (!pFicha || !pFicha->m_pRegistro || !m_pObjeto) {
        m_pFicha.reset();
        lineEdit()->setText(QString());                   // clear() would count as typed
        return;
    }
    // The copy is reused for another record of the same table and branch, otherwise created anew.
    // Changes to it don't reach pFicha until GetFichaMaestro().
    if (m_pFicha && m_pFicha->GetSucursal() == pFicha->GetSucursal() && m_pFicha->GetIDTabla() == pFicha->GetIDTabla())
        m_pFicha->Init();
    else
        m_pFicha = std::make_unique<VCClientFicha>(*pFicha);
    m_pFicha->CopyFrom(pFicha);
    m_pFicha->m_bLimpiarPunterosHijos = pFicha->m_bLimpiarPunterosHijos;
    m_nCampo = m_pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, m_idPuntero);
    if (m_nCampo < 0)
        return;
    // After CopyFrom(), as the formulas use the new record, and before UpdateControl(), which
    // applies the format.
    LeeAjustes();
    CalculaIndice();
    if (!m_pEstatica)
        m_pMaestro = m_pFicha->TicarMaestro(m_idPuntero, 0);
    // Typed text that names no record survives only while the field is empty. A value in the new
    // record takes its place.
    if (!bDeNadie || !m_pFicha->IsEmpty(m_nCampo))
        UpdateControl();
}

// A pointer alone isn't enough: clearData() leaves m_pMaestro on an emptied record.
bool VBoundFieldEdit::HayMaestro() const { return m_pMaestro && m_pMaestro->GetDir(); }

unsigned int VBoundFieldEdit::GetDirElegido() const { return HayMaestro() ? m_pMaestro->GetDir() : 0; }

VCClientFicha const *VBoundFieldEdit::GetFichaBuscada() const
{
    // Gives the master even if it is empty, because callers need its table. Null for a static
    // table and before SetFicha().
    VCFicha const *pMaestro = m_pFicha && m_nCampo >= 0 && !m_pEstatica ? m_pFicha->GetFichaMaestro(m_idPuntero) : nullptr;
    return pMaestro && pMaestro->m_pRegistro ? static_cast<VCClientFicha const *>(pMaestro) : nullptr;
}

void VBoundFieldEdit::Elige(VCClientFicha &elegida)
{
    // The master is fetched again from m_pFicha, so that m_pMaestro never refers to the caller's
    // record. Needs a valid m_nCampo; setMasterRegister() ensures it through GetFichaBuscada().
    m_pFicha->SetMaestro(m_nCampo, &elegida);
    m_pMaestro = m_pFicha->TicarMaestro(m_idPuntero, 0);
    UpdateControl();
}

// If several subindexers are active, uses the first one.
VCMapObjeto const *VBoundFieldEdit::CalculaIndice()
{
    // value(0) gives null for an empty list. The index of the shown field is then used, if there
    // is a master record to take the table from.
    m_pSubindexador = GetSubindexadoresActivos().value(0);
    VCClientFicha const *pBuscada = GetFichaBuscada();
    return m_pSubindexador || !pBuscada ? GetIndiceSubindexador() : GetIndiceDelCampo(pBuscada->GetMapTabla(), m_idContenido);
}

// Always uses the copied record, even if there is a processor, unlike CalcularFormula().
VCDato VBoundFieldEdit::CalculaEnSubindexador(VCFormula const &formula) const { return m_pFicha->m_pCalculador->Calcular(formula); }

bool VBoundFieldEdit::GetFichaMaestro(VCClientFicha *pFicha)
{
    const int nCampo = pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, m_idPuntero);
    // A record without this pointer field has nothing to receive, which counts as success.
    if (nCampo < 0)
        return true;
    if (HayMaestro() && pFicha->GetFichaMaestro(m_idPuntero)) {
        // If pFicha points to record 7 and 7 is chosen, the master is only renewed; if 9 is
        // chosen, the pointer is set. With no record chosen, a filled field is emptied.
        VCFicha const *pActual = pFicha->TicarMaestro(m_idPuntero);
        if (pActual && pActual->GetDir() == m_pMaestro->GetDir())
            pFicha->RenuevaMaestro(nCampo, m_pMaestro);
        else
            pFicha->SetMaestro(nCampo, m_pMaestro);
    } else if (!pFicha->IsEmpty(nCampo)) {
        pFicha->m_pRegistro->ClearCampo(nCampo);
        pFicha->OnChangeCampo(nCampo);
    }
    return true;
}

void VBoundFieldEdit::GetDatoCampoFicha(VCDato &dato) const
{
    // Reset first, so that the caller gets an empty value instead of its old one if there is no
    // record or field. For a static table the value is the item's identifier, not its name.
    dato.Reset();
    if (m_pFicha && m_nCampo >= 0)
        m_pFicha->GetCampo(m_nCampo, dato);
}

void VBoundFieldEdit::GetDatoCampoFicha(QVariant &valor) const
{
    valor.clear();
    if (m_pFicha && m_nCampo >= 0)
        m_pFicha->GetCampo(m_nCampo, valor);
}

bool VBoundFieldEdit::getMasterRegister(VRegister *pRegister) { return pRegister && m_pMaestro && pRegister->CopiaDe(m_pMaestro); }

bool VBoundFieldEdit::setMasterRegister(VRegister *pRegister)
{
    auto *pElegida = static_cast<VCClientFicha *>(pRegister ? pRegister->GetFicha() : nullptr);
    // Takes only records of the linked table. The test of GetFichaBuscada() also turns away static
    // tables and calls before SetFicha().
    if (!pElegida || !GetFichaBuscada() || GetFichaBuscada()->GetMapTabla() != pElegida->GetMapTabla())
        return false;
    TimerStop();
    Elige(*pElegida);
    emit valueChanged();
    return true;
}

void VBoundFieldEdit::clear()
{
    // Init() empties the whole copied record, whereas clearData() empties only the pointer field.
    QAbstractSpinBox::clear();
    if (m_pFicha)
        m_pFicha->Init();
    m_pMaestro = nullptr;
}

// --- Text --------------------------------------------------------------------------------------------------------------

VCMapObjeto const *VBoundFieldEdit::GetItemActual() const
{
    // The field stores the item's identifier as text. Callers must have checked m_pFicha, m_nCampo
    // and m_pEstatica.
    QString szItem;
    m_pFicha->GetCampo(m_nCampo, szItem);
    return szItem.isEmpty() ? nullptr : m_pEstatica->GetObjeto(EMITipoMapObjeto::TablaEstaticaItem, VCIdentificadorPrimario(szItem));
}

QString VBoundFieldEdit::GetTextoActual() const
{
    QString szTexto;
    if (m_pEstatica) {
        VCMapObjeto const *pItem = GetItemActual();
        szTexto = pItem ? pItem->GetNombre() : QString();
    } else if (m_idContenido.IsEmpty()) {
        m_pFicha->GetCampo(m_nCampo, szTexto);
    } else if (HayMaestro()) {
        const int nContenido = m_pMaestro->m_pRegistro->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, m_idContenido);
        if (nContenido >= 0)
            m_pMaestro->GetCampo(nContenido, szTexto);
    }
    // The format is added only without focus, as the user edits the plain number. With 2 decimals,
    // format 0 and suffix " kg", 1234.5 is shown as "1234.50 kg", but as "1234.5" while the field
    // has the focus.
    if (!hasFocus() && TieneFormatoNumerico())
        FormateaNumero(szTexto, true);
    return szTexto;
}

void VBoundFieldEdit::UpdateControl()
{
    if (!m_pFicha || m_nCampo < 0)
        return;
    const QString szTexto = GetTextoActual();
    // setText() would move the cursor and drop the undo history, so equal text is left alone. The
    // flag then has to be reset separately.
    if (lineEdit()->text() != szTexto)
        lineEdit()->setText(szTexto);
    lineEdit()->setModified(false);
    PonMarca(lineEdit(), false);                          // the same text may be valid now
}

bool VBoundFieldEdit::TieneFormatoNumerico() const
{
    return m_nDecimales >= 0 || m_nFormato || !m_szPrefijo.isEmpty() || !m_szSufijo.isEmpty();
}

// Adds the number format to the text, or removes it.
void VBoundFieldEdit::FormateaNumero(QString &szTexto, bool bPoner) const
{
    if (bPoner) {
        bool bNumero;
        const double dValor = szTexto.toDouble(&bNumero);
        if (!bNumero)
            return;                                       // empty, or a name
        // Without set decimals, format 0 leaves "1234.6" as it is, while format 1 rounds it to
        // "1,235" in an English locale. Format 2 takes its decimals from the locale; the blank
        // stands in for the currency symbol and is trimmed away.
        const int nDecimales = qMax(m_nDecimales, 0);
        if (m_nFormato == 0 && m_nDecimales >= 0)
            szTexto = QString::number(dValor, 'f', nDecimales);
        else if (m_nFormato == 1)
            szTexto = locale().toString(dValor, 'f', nDecimales);
        else if (m_nFormato == 2)
            szTexto = locale().toCurrencyString(dValor, QStringLiteral(" ")).trimmed();
        szTexto = m_szPrefijo + szTexto + m_szSufijo;
        return;
    }
    // Prefix and suffix go first, so that NumeroTecleado() gets only what is between them. If it
    // finds no number, as in a name, the rest of the text stays as typed.
    if (szTexto.startsWith(m_szPrefijo))
        szTexto.remove(0, m_szPrefijo.size());
    if (szTexto.endsWith(m_szSufijo))
        szTexto.chop(m_szSufijo.size());
    const QString szNumero = NumeroTecleado(szTexto, locale());
    if (!szNumero.isEmpty())
        szTexto = szNumero;
}

// --- Typed search ------------------------------------------------------------------------------------------------------

void VBoundFieldEdit::onEditingFinished()
{
    TimerStop();
    // The text is discarded only if the search fails and the content still counts as valid, for
    // example without validation. Otherwise it stays for correction.
    if (lineEdit()->isModified() && !Busca() && IsValid())
        DescartaTexto();
}

void VBoundFieldEdit::clearData()
{
    // Empties the field and the master but not the text. HayMaestro() is false afterwards.
    m_pFicha->m_pRegistro->ClearCampo(m_nCampo);
    m_pFicha->OnChangeCampo(m_nCampo);
    m_pMaestro = nullptr;
    if (!m_pEstatica && (m_pMaestro = m_pFicha->GetFichaMaestro(m_idPuntero)))
        m_pMaestro->Init();
}

void VBoundFieldEdit::Vacia()
{
    // The line edit isn't touched, so FinalEdicion() can empty the field and still leave the wrong
    // text visible.
    clearData();
    emit valueChanged();
    EditToVistaDatos();
}

// Looks up what was typed. False: there is no such record. The pointer field is then empty,
// and the text stays for the user to correct.
bool VBoundFieldEdit::FinalEdicion()
{
    TimerStop();
    if (!m_pFicha || m_nCampo < 0)
        return false;
    const QString szTexto = lineEdit()->text();
    // Blanks at the end stay: "  Ana " becomes "Ana ".
    const QString szTecleado = szTexto.mid(szTexto.indexOf(szTexto.trimmed()));          // ignores blanks before the name
    if (szTecleado.trimmed().isEmpty()) {
        lineEdit()->clear();                              // not setText(): it would delete m_pGuardia, which may be the caller
        // clear() counts as typing, so the flag is reset. Returns true even where an empty field
        // isn't allowed; IsValid() judges that.
        lineEdit()->setModified(false);
        Vacia();
        return true;
    }
    if (m_pEstatica) {
        VCMapObjeto const *pItem = BuscaItemTablaEstatica(szTecleado, m_bAutocompletar);
        if (!pItem) {
            Vacia();
            return false;
        }
        m_pFicha->SetCampo(m_nCampo, pItem->GetIdentificador().GetTexto());
    } else {
        // Both searches below change m_pFicha; this keeps what is needed to undo that.
        const auto anterior = m_pFicha->GuardaContenido();
        VCMotivoFallo motivo;
        if (m_idContenido.IsEmpty())
            UpdateData();
        else
            m_pMaestro = TicarMaestroControl(3, m_bAutocompletar);
        AvisaDespues(motivo);
        if (motivo.EsDeRed()) {                           // unknown whether there is such a record: keeps the old one
            // Returns true, as a failed connection doesn't prove the name wrong. With an old
            // record its text comes back. Without one the flag is set again, since UpdateData()
            // may have reset it, and the next onEditingFinished() repeats the search.
            VuelveA(anterior);
            if (!m_pFicha->IsEmpty(m_nCampo))
                UpdateControl();
            else
                lineEdit()->setModified(true);            // no old record: the text must be looked up again
            return true;
        }
        motivo.DejaDeOir();
        if (!HayMaestro()) {
            Vacia();
            return false;
        }
    }
    // The text is updated before the signal, so that receivers find the new content.
    UpdateControl();
    emit valueChanged();
    EditToVistaDatos();
    // Selects the completed part, so that further typing replaces it: after "Ma", "Martin" is
    // shown with "rtin" selected. The length passed may exceed the rest, as the selection ends
    // with the text.
    if (m_bAutocompletar && SigueEnEl() && szTecleado.size() < lineEdit()->text().size())
        lineEdit()->setSelection(szTecleado.size(), lineEdit()->text().size());
    return true;
}

// Uses the text as the value of the pointer field itself, or as the complete name of an item of the static table.
void VBoundFieldEdit::UpdateData()
{
    // Text that wasn't typed already belongs to the field, and looking it up again could only lose
    // the record.
    if (!m_pFicha || m_nCampo < 0 || !lineEdit()->isModified())
        return;
    const QString szTexto = lineEdit()->text();
    if (m_pEstatica) {
        VCMapObjeto const *pItem = szTexto.isEmpty() ? nullptr : BuscaItemTablaEstatica(szTexto, false);
        if (pItem)
            m_pFicha->SetCampo(m_nCampo, pItem->GetIdentificador().GetTexto());
        else
            clearData();
    } else if (m_idContenido.IsEmpty()) {
        VCMapObjeto const *pPuntero = ::GetCampo(m_pFicha->GetMapTabla(), m_nCampo);
        QString szCodigo = ConSignosDelCampo(pPuntero, szTexto);
        // Only numeric codes lose prefix and suffix; in a text code the same characters may belong
        // to the code.
        if (GetTipoCampo(pPuntero) == EMITipoCampo::Numerico)
            FormateaNumero(szCodigo, false);
        // A code that doesn't fit isn't cut off: the rest could be the code of another record.
        const bool bCabe = CabeEntero(pPuntero, szCodigo) && !m_pFicha->m_pRegistro->Desborda(m_nCampo, VCDato(szCodigo));
        // A code that doesn't fit is stored as empty, which gives no master, so clearData()
        // follows just as for an unknown code.
        m_pFicha->SetCampo(m_nCampo, bCabe ? szCodigo : QString());
        m_pMaestro = m_pFicha->IsEmpty(m_nCampo) ? nullptr : m_pFicha->TicarMaestro(m_idPuntero, 0);
        if (!HayMaestro())
            clearData();
    }
    // Reset even without a match: the text has been looked up, and IsValid() tells the result.
    lineEdit()->setModified(false);
}

VCMapObjeto const *VBoundFieldEdit::BuscaItemTablaEstatica(QString szTexto, bool bParcial) const
{
    szTexto = SinAcentos(szTexto);
    QList<VCMapObjeto const *> items;
    m_pEstatica->GetObjetos(EMITipoMapObjeto::TablaEstaticaItem, items);
    // Fixes which item wins if several names begin with the text. If "Rojizo" precedes "Rojo",
    // "Roj" gives "Rojizo", but "Rojo" gives "Rojo". With bParcial the text must not be empty, as
    // every name begins with it; FinalEdicion() rules this out.
    SortMapObjetosById(items);
    VCMapObjeto const *pParcial = nullptr;                // a complete match has priority
    for (VCMapObjeto const *pItem : qAsConst(items)) {
        const QString szNombre = SinAcentos(pItem->GetNombre());
        if (szNombre == szTexto)
            return pItem;
        if (bParcial && !pParcial && szNombre.startsWith(szTexto))
            pParcial = pItem;
    }
    return pParcial;
}

// Returns a master in the order of an index; null: none. nModo: 3 the one that the typed text
// names, 1 the next one, 2 the previous one.
VCFicha *VBoundFieldEdit::TicarMaestroControl(int nModo, bool bParcial)
{
    // The code itself is the content here, so the search follows the pointer field and needs
    // neither text nor subindexer.
    if (!m_pEstatica && m_idContenido.IsEmpty())
        return m_pFicha->TicarMaestro(m_idPuntero, nModo);
    VCClientFicha const *pFicha = GetFichaBuscada();
    // Steps use the shown text too, so stepBy() must update it after each record.
    QString szTecleado = ConSignosDelCampo(pFicha ? GetCampoByIDPrimario(pFicha->GetMapTabla(), m_idContenido) : nullptr, lineEdit()->text());
    if (m_bNumerico || TieneFormatoNumerico())
        FormateaNumero(szTecleado, false);
    VCMapObjeto const *pIndice = GetIndiceSubindexador();
    if (pIndice) {
        VCFicha *pBuscada = m_pFicha->GetFichaMaestro(m_idPuntero);
        // A search by text starts from an emptied master, while modes 1 and 2 go on from the
        // present one.
        if (nModo >= 3 && nModo <= 6)
            pBuscada->Init();
        ResuelveSubindexador(*pBuscada->m_pRegistro);
    }
    VCFicha *pMaestro = m_pFicha->TicarMaestroOC(m_idPuntero, m_idContenido, &szTecleado, nModo, pIndice);
    // A record that the subindexer rejects counts as none, which also ends a series of steps. The
    // search may have changed the master by then, so callers that want the old one use VuelveA().
    if (!pMaestro || !CompruebaSubindexador(*pMaestro->m_pRegistro))
        return nullptr;
    VCMapObjeto const *pTabla = pMaestro->m_pRegistro->GetMapTabla();
    const int nContenido = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, m_idContenido);
    // Only a search for the typed text has to prove that the record found is the one meant; a step
    // takes whichever comes next.
    if (nModo == 3 && nContenido >= 0) {
        // Numbers are compared by value, so "7.5" finds 7.50. In a text field they are compared as
        // text. With bEntero, coincide asks for the complete text even if autocompletion is on.
        const bool bNumero = m_bNumerico && !NumeroTecleado(szTecleado, QLocale::c()).isEmpty();
        VCMapObjeto const *pBuscado = pIndice ? pIndice : GetIndiceDelCampo(pTabla, m_idContenido);
        const auto coincide = [&](QString const &szSuyo, bool bEntero) {
            return (bNumero && VCDecimal(qPrintable(szTecleado)) == VCDecimal(qPrintable(szSuyo)))
                || ComparaMaestro(szTecleado, szSuyo, pBuscado, bParcial && !bEntero);
        };
        if (!EsLaTecleada(static_cast<VCClientFicha &>(*pMaestro), nContenido, szTecleado, pBuscado, coincide))
            return nullptr;
    }
    m_pFicha->SetMaestro(m_nCampo, pMaestro);
    return pMaestro;
}

// Compares the texts as the index stores them: without accents, and with its character set.
bool VBoundFieldEdit::ComparaMaestro(QString szTecleado, QString szHallado, VCMapObjeto const *pIndice, bool bParcial) const
{
    // Only the first part of the index sets the conversion. Without an index just the accents are
    // removed.
    VCMapObjeto const *pParte = pIndice ? GetParteIndice(pIndice, 0) : nullptr;
    const auto reduce = [pParte](QString &sz) {
        sz = SinAcentos(sz);
        switch (pParte ? GetConversionParteIndice(pParte) : EMIConversionParteIndice::Ninguna) {
        case EMIConversionParteIndice::Alfa256: AjustaStringToAlfa256(sz); break;
        case EMIConversionParteIndice::Alfa128: AjustaStringToAlfa128(sz); break;
        case EMIConversionParteIndice::Alfa64: AjustaStringToAlfa64(sz); break;
        case EMIConversionParteIndice::Alfa40: AjustaStringToAlfa40(sz); break;
        default: break;
        }
    };
    // Both texts are reduced alike, otherwise a name with characters outside the index's set would
    // never match itself.
    reduce(szTecleado);
    reduce(szHallado);
    // With bParcial "Mar" matches "Martin", otherwise only "Mar" does. A text of which nothing is
    // left matches no record; without this test it would match every one, as left(0) is empty too.
    return !szTecleado.isEmpty() && (bParcial ? szHallado.left(szTecleado.size()) : szHallado) == szTecleado;
}

// Restores the previous content after a search without a result, as the search clears the master.
void VBoundFieldEdit::VuelveA(std::function<void()> const &anterior)
{
    // The master must be fetched after the content is back, as m_pMaestro may still be null or
    // belong to the failed search.
    anterior();
    m_pMaestro = m_pFicha->TicarMaestro(m_idPuntero, 0);
}

// --- Steps -------------------------------------------------------------------------------------------------------------

// Up selects the previous record in an alphabetical order, but the next one in a numerical order.
void VBoundFieldEdit::stepBy(int nPasos)
{
    TimerStop();
    if (!m_pFicha || m_nCampo < 0)
        return;
    // Lets the step start from what was typed. With a shown field TicarMaestroControl() reads the
    // text itself.
    if (m_pEstatica || m_idContenido.IsEmpty())
        UpdateData();
    QByteArray antes, ahora;
    // Compared with the content after all steps, so that valueChanged() is emitted once at most,
    // and not at the end of the list, where nothing moves.
    m_pFicha->GetCampoBuffer(m_nCampo, antes);
    if (m_pEstatica) {
        auto const *pItems = m_pEstatica->GetSublista(EMITipoMapObjeto::TablaEstaticaItem);
        // Moves by one item, however large nPasos is. Without a current item indexOf() gives -1:
        // up leads to 0, the first item, and down to -2, which is no item.
        const int n = pItems ? pItems->indexOf(const_cast<VCMapObjeto *>(GetItemActual())) + (nPasos > 0 ? 1 : -1) : -1;
        if (pItems && n >= 0 && n < pItems->size())
            m_pFicha->SetCampo(m_nCampo, pItems->at(n)->GetIdentificador().GetTexto());
    } else {
        // Up in numbers and down in texts give the next record, the other two cases the previous
        // one.
        const int nModo = (nPasos > 0) == m_bNumerico ? VCClavesGuardadas::Mayor : VCClavesGuardadas::Menor;
        auto anterior = m_pFicha->GuardaContenido();
        for (int i = 0; i < qAbs(nPasos); i++) {
            // Each record found is shown and saved before the next step, because the search starts
            // from the text. If the third of five steps fails, the field stays on the second
            // record.
            if (VCFicha *pMaestro = TicarMaestroControl(nModo, false)) {
                m_pMaestro = pMaestro;
                anterior = m_pFicha->GuardaContenido();
                UpdateControl();
                continue;
            }
            VuelveA(anterior);
            break;
        }
    }
    m_pFicha->GetCampoBuffer(m_nCampo, ahora);
    if (antes != ahora) {
        UpdateControl();
        emit valueChanged();
        EditToVistaDatos();
    }
    selectAll();
}

// --- Focus -------------------------------------------------------------------------------------------------------------

bool VBoundFieldEdit::IsValid() const
{
    if (m_nModoValidar == int(EMIModoValidarEnlazado::NoValidar))
        return true;
    const QString szTexto = lineEdit()->text();
    // An empty text, or "0" in a numeric field, is valid only in the mode that permits it,
    // whatever the field points to.
    if (szTexto.isEmpty() || (m_bNumerico && szTexto == QLatin1String("0")))      // 0: no code
        return m_nModoValidar == int(EMIModoValidarEnlazado::PermitiendoVacio);
    // Doesn't compare the text with the record: while a new name is being typed, the old record
    // still makes the field valid. PuedeGuardarse() therefore checks the text as well.
    return m_pFicha && m_nCampo >= 0 && (m_pEstatica ? GetItemActual() != nullptr : HayMaestro());
}

bool VBoundFieldEdit::Refrescar()
{
    // Text that is being typed must not be overwritten by the reread record.
    if (!HayMaestro() || lineEdit()->isModified() || !static_cast<VCClientFicha *>(m_pMaestro)->Refresh())
        return false;
    UpdateControl();
    return true;
}

bool VBoundFieldEdit::TieneOtroTexto() const
{
    if (!m_pFicha || m_nCampo < 0)
        return false;
    // If the field shows "12 kg", both "12 kg" and "12" count as its own text, and only something
    // else as different.
    const QString szTexto = lineEdit()->text(), szSuyo = GetTextoActual();
    QString szSinFormato = szSuyo;                        // shown without format while the focus returns to this field
    FormateaNumero(szSinFormato, false);
    return szTexto != szSuyo && szTexto != szSinFormato;
}

bool VBoundFieldEdit::EsDe(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idPuntero) const
{
    return m_pFicha && m_pFicha->GetMapTabla() == pFicha->GetMapTabla() && m_idPuntero == idPuntero;
}

bool VBoundFieldEdit::PuedeGuardarse()
{
    // A field that was neither entered nor changed doesn't prevent saving, even if its content
    // isn't valid.
    const bool bTocado = hasFocus() || lineEdit()->hasFocus() || TieneOtroTexto() || (m_pFicha && m_nCampo >= 0 && m_pFicha->HaCambiado(m_nCampo));
    const bool bVale = IsValid() && !(lineEdit()->isModified() && TieneOtroTexto());     // a modified text couldn't be looked up
    PonMarca(lineEdit(), bTocado && !bVale);
    return !bTocado || bVale;
}

void VBoundFieldEdit::Olvida()
{
    VCEdicionBuscadora::Olvida();
    // Otherwise SetFicha() would go on ignoring new records.
    m_bDevolverFoco = false;
    if (!IsValid() && m_pObjeto->GetTipo() == EMITipoMapObjeto::Control)     // only in forms: a cell would become empty
        UpdateControl();
}

bool VBoundFieldEdit::LeeLoTecleado()
{
    // Controls of forms, hidden fields and fields without validation are passed over and count as
    // read.
    if (!m_nModoValidar || m_pObjeto->GetTipo() == EMITipoMapObjeto::Control || isHidden())
        return true;
    onEditingFinished();
    // Text still modified after the search couldn't be looked up. An untouched field passes even
    // if it isn't valid.
    const bool bTocado = lineEdit()->isModified() || (m_pFicha && m_nCampo >= 0 && m_pFicha->HaCambiado(m_nCampo));
    PonMarca(lineEdit(), bTocado && !IsValid());
    return !bTocado || IsValid();
}

bool VBoundFieldEdit::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    // Return resets the modified flag of the text: looks the text up first.
    if (pObjeto == this && pEvento->type() == QEvent::KeyPress
        && (static_cast<QKeyEvent *>(pEvento)->key() == Qt::Key_Return || static_cast<QKeyEvent *>(pEvento)->key() == Qt::Key_Enter))
        onEditingFinished();
    // While the focus is being returned, a further FocusOut goes straight on, so that the field
    // isn't checked and held a second time.
    if (pObjeto != this || pEvento->type() != QEvent::FocusOut || m_bDevolverFoco)
        return QAbstractSpinBox::eventFilter(pObjeto, pEvento);
    // The search must come first, as IsValid() judges its result. If the focus is held, the event
    // ends here and focusOutEvent() isn't called.
    onEditingFinished();
    m_bDevolverFoco = !s_bAvisa && !IsValid() && RetieneFoco(this, [this] { setFocusBack(); });
    return m_bDevolverFoco || QAbstractSpinBox::eventFilter(pObjeto, pEvento);
}

void VBoundFieldEdit::setFocusBack()
{
    if (isVisible())                                      // a hidden field would take the keyboard from another window
        setFocus(Qt::OtherFocusReason);
    // Reset after setFocus(), so that SetFicha() still keeps the text during the change of focus.
    // It is reset for a hidden field too, which would otherwise take no more records.
    m_bDevolverFoco = false;
}

void VBoundFieldEdit::focusInEvent(QFocusEvent *pEvento)
{
    // The user edits the plain number, "12" instead of "12 kg". Typed text to which the focus
    // returns stays as it is.
    if (TieneFormatoNumerico() && !lineEdit()->isModified()) {
        QString szTexto = lineEdit()->text();
        FormateaNumero(szTexto, false);
        if (szTexto != lineEdit()->text())
            lineEdit()->setText(szTexto);
    }
    QAbstractSpinBox::focusInEvent(pEvento);
}

void VBoundFieldEdit::focusOutEvent(QFocusEvent *pEvento)
{
    QAbstractSpinBox::focusOutEvent(pEvento);             // looks up what was typed
    // hasFocus() is false by now, so UpdateControl() puts the number format back. Text that is
    // still modified is left for correction.
    if (TieneFormatoNumerico() && !lineEdit()->isModified())
        UpdateControl();
}

void VBoundFieldEdit::wheelEvent(QWheelEvent *pEvento)
{
    // Without focus the wheel event goes to the parent, so that scrolling a form doesn't change
    // the fields under the mouse.
    if (hasFocus())
        QAbstractSpinBox::wheelEvent(pEvento);
    else
        pEvento->ignore();
}
