/*
 * Runs formulas, bulk changes and link loading on a list of record numbers, with m_pFicha as the
 * single record that is read into. Formulas get the list's size and position just before they are
 * calculated. Bulk changes go through ModificaTodas(), which works on a separate record inside a
 * transaction. Loading related records first fills a new list of record numbers, and CreaCon()
 * then joins it with an empty record of the right table in a new processor, which owns both.
 */
#include "vcprocesadorlistadatos.h"
#include "catalogue/dictionary/campo.h"
#include "processes/vcintento.h"
#include "records/vckeyarray.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "vcaccesodatos.h"
#include "vccalculadordatos.h"
#include "vcfichadatos.h"
#include "vcprocesadorfichadatos.h"
#include <QScopeGuard>
#include <unordered_set>

VCProcesadorListaDatos::VCProcesadorListaDatos(VCFichaDatos *pFicha)
    : m_pFicha(pFicha)
{
    // GetEntorno() reads m_pFicha, so the record must be set before this call.
    SetCalculador(GetEntorno()->CreaCalculador(pFicha));
}

VCProcesadorListaDatos::VCProcesadorListaDatos(VCProcesadorListaDatos const &otro)
    : VCProcesadorDatos(otro)
    , m_pFicha(otro.m_pFicha->CreaVacia())
{
    SetCalculador(GetEntorno()->CreaCalculador(m_pFicha.get()));
    m_bEnEventoSlot = otro.GetProcesadorPrincipal()->m_bEnEventoSlot;
}

// Members of this class are destroyed before those of its bases, so without the reset the
// calculator would outlive m_pFicha.
VCProcesadorListaDatos::~VCProcesadorListaDatos()
{
    m_pCalculador.reset();                                // first, because it uses the record
}

VCProcesadorListaDatos *VCProcesadorListaDatos::CreaCon(VCFichaDatos *pFicha, std::unique_ptr<VCTabladir> pTabladir)
{
    VCProcesadorListaDatos *pLista = pFicha->GetEntorno()->CreaProcesadorLista(pFicha);
    pLista->SetTabladir(pTabladir.release());
    return pLista;
}

VCProcesadorListaDatos *VCProcesadorListaDatos::CreaDeHistorico(VCFichaDatos &ficha, VCIdentificadorPrimario const &idHistorico, bool bModo)
{
    auto pTabladir = std::make_unique<VCTabladir>();
    // The record for the linked table is only created once the links have loaded. On failure
    // pTabladir frees the list.
    VCFichaDatos *pFicha = ficha.CargarHistorico(idHistorico, *pTabladir, bModo) ? ficha.CrearFichaHistorico(idHistorico) : nullptr;
    return pFicha ? CreaCon(pFicha, std::move(pTabladir)) : nullptr;
}

VCFicha *VCProcesadorListaDatos::GetFicha() const { return m_pFicha.get(); }
VCEntornoDatos *VCProcesadorListaDatos::GetEntorno() const { return m_pFicha->GetEntorno(); }

bool VCProcesadorListaDatos::EresTu(unsigned int nInstancia, VCIdentificadorPrimario const &idTabla)
{
    return m_pFicha->EsDeTabla(nInstancia, idTabla);
}

VCProcesador *VCProcesadorListaDatos::DuplicarProcesador()
{
    VCProcesadorListaDatos *pDuplicado = CreaIgual();
    pDuplicado->SetTabladir(new VCTabladir(GetTabladir()));
    const int nActual = GetPropietario()->m_nDirActual;
    // The position is kept only if it lies within the list. With 10 records 9 is kept, but 10 or a
    // negative value becomes -1, no current record.
    pDuplicado->m_nDirActual = nActual >= 0 && unsigned(nActual) < GetTabladir().GetCuenta() ? nActual : -1;
    return pDuplicado;
}

VCProcesador *VCProcesadorListaDatos::CrearProcesadorFichaMismaTabla()
{
    return GetEntorno()->CreaProcesadorFicha(m_pFicha->CreaVacia());
}

// --- Formulas ----------------------------------------------------------------------------------------------------------

static void PonLugar(VCCalculador &calculador, VCProcesadorLista const &lista)
{
    calculador.SetVariableSistema(VCCalculador::eListSize, lista.GetTabladir().GetCuenta());
    // Formulas count from 1: index 4 gives 5, and -1, no current record, gives 0.
    calculador.SetVariableSistema(VCCalculador::eListPos, unsigned(lista.GetPropietario()->m_nDirActual + 1));
}

VCValorFormula VCProcesadorListaDatos::CalcularValor(VCFormula const &formula)
{
    PonLugar(*m_pCalculador, *this);
    return m_pCalculador->CalcularValor(formula);
}

VCDato VCProcesadorListaDatos::CalcularFormulaConFichaExterna(VCFichaDatos *pFicha, VCFormula const &formula)
{
    if (pFicha == m_pFicha.get())
        return CalcularFormula(formula);
    // Uses the list's local variables for this formula.
    VCCalculador &calculador = *pFicha->m_pCalculador;
    // Remembers whether the calculator owned its variables, so that repone returns them with the
    // same ownership on every way out.
    bool bPropias = false;
    VCRunVariables *pVariables = calculador.SoltarRunVariables(bPropias);
    const auto repone = qScopeGuard([&] { calculador.SetRunVariables(pVariables, bPropias); });
    // Passed as not owned, because m_pRunVariables keeps them; the calculator must not delete
    // them.
    calculador.SetRunVariables(m_pRunVariables.get(), false);
    PonLugar(calculador, *this);
    return calculador.Calcular(formula);
}

// --- The current record ------------------------------------------------------------------------------------------------

bool VCProcesadorListaDatos::LeerFicha(unsigned int nDir) { return m_pFicha->Leer(nDir); }
bool VCProcesadorListaDatos::IsEmptyCampo(int nCampo) { return m_pFicha->IsEmpty(nCampo); }
void VCProcesadorListaDatos::GetCampo(int nCampo, VCDato &dato) { m_pFicha->GetCampo(nCampo, dato); }
void VCProcesadorListaDatos::GetCampo(int nCampo, QVariant &valor) { m_pFicha->GetCampo(nCampo, valor); }
void VCProcesadorListaDatos::GetCampo(QString const &szCampo, VCDato &dato) { m_pFicha->GetCampo(szCampo, dato); }
void VCProcesadorListaDatos::GetCampoBuffer(int nCampo, QByteArray &bytes) { m_pFicha->GetCampoBuffer(nCampo, bytes); }
void VCProcesadorListaDatos::GetCampoBuffer(QString const &szCampo, QByteArray &bytes) { m_pFicha->GetCampoBuffer(szCampo, bytes); }

// --- A field in every record -------------------------------------------------------------------------------------------

void VCProcesadorListaDatos::AllFichasModificarCampo(VCIdentificadorPrimario const &idCampo, VCDato &dato)
{
    ModificaTodas(nullptr, idCampo, dato);
}

void VCProcesadorListaDatos::AllFichasModificarCampoSi(VCFormula const &condicion, VCIdentificadorPrimario const &idCampo, VCDato &dato)
{
    ModificaTodas(&condicion, idCampo, dato);
}

// Changes the field in all records, or in those that meet pCondicion. Uses the transaction
// of the running process, or a new one.
void VCProcesadorListaDatos::ModificaTodas(VCFormula const *pCondicion, VCIdentificadorPrimario const &idCampo, VCDato const &dato)
{
    VCMapObjeto const *pTabla = GetMapTabla();
    const int nCampo = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
    // Returns before the reader thread is stopped, so nothing has to be restored.
    if (!GetTabladir().GetCuenta() || nCampo < 0)
        return;
    VCMapObjeto const *pCampo = pTabla->GetObjeto(EMITipoMapObjeto::Campo, idCampo);
    const bool bObjeto = GetTipoCampo(pCampo) == EMITipoCampo::Objeto;
    // A sub-master is a pointer to a master whose field also has a parent field.
    const bool bSubMaestro = GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro && !GetIDCampoPadre(pCampo).IsEmpty();
    StopThreadLectorFichas();
    // Restarts the reader thread on every way out, also after an exception, with its state reset
    // first.
    const auto reanuda = qScopeGuard([this] {
        ResetThreadLectorFichas();
        StartThreadLectorFichas();
    });
    const QString szTitulo = tr("Modificar campo en %1 %2").arg(GetTabladir().GetCuenta()).arg(pTabla->GetNombre());
    EjecutaTrabajo(szTitulo, [&] {
        std::unique_ptr<VCProgressModalDialog> pProgreso;
        if (HayInterfaz())
            pProgreso = std::make_unique<VCProgressModalDialog>(szTitulo, VCProcesador::tr("Detener"), int(GetTabladir().GetCuenta()));
        const unsigned int nTransaccion = ControlTransaccion();
        // A separate record, so that the loop doesn't overwrite the list's current one.
        const std::unique_ptr<VCFichaDatos> pFicha(m_pFicha->CreaVacia());
        pFicha->m_bLimpiarPunterosHijos = true;
        unsigned int nLeidas = 0;
        for (unsigned int i = 0; i < GetTabladir().GetCuenta(); i++) {
            // Prepares reads in blocks: if the call at 0 returns 50, the next one comes at 50.
            if (i >= nLeidas)
                nLeidas = OptimizaLecturas(i);
            // Updates the dialog and looks for a cancel only at 0, 16, 32 and so on, to keep the
            // loop fast.
            if (pProgreso && i % 16 == 0) {
                pProgreso->setValue(int(i));
                if (pProgreso->wasCanceled())
                    VCIntento::Detiene();
            }
            // A record that can't be locked and read is skipped, and the others still get their
            // change.
            if (!LockLeerEn(i, *pFicha, nTransaccion))
                continue;
            // Tested after locking, so the condition sees the values that are about to be changed.
            // Zero means not met.
            if (pCondicion && pFicha->m_pCalculador->Calcular(*pCondicion).GetValor().IsZero())
                continue;
            // Tries the value on a copy, to compare it in the form in which the record stores it.
            // Object fields are set even if the copies are equal.
            VCRegistro cambiado(*pFicha->m_pRegistro);
            cambiado.SetCampo(nCampo, dato);
            if (bObjeto || !(cambiado == *pFicha->m_pRegistro))
                pFicha->SetCampo(nCampo, dato);           // only if it changes: SetCampo() resets dependent fields
            // A record's master may have no sub-master with this code.
            if (bSubMaestro && !pFicha->IsEmpty(nCampo) && !pFicha->TicarMaestro(idCampo)) {
                // The record stays unwritten, although its copy in memory already has the new
                // value.
                VCIntento::Rechaza(eElementoNoExiste, pCampo->GetNombre());
                continue;
            }
            Escribe(*pFicha, &VCFicha::Modificar, nTransaccion);
        }
    });
}

// --- Related records ---------------------------------------------------------------------------------------------------

VCProcesadorLista *VCProcesadorListaDatos::CargarHistoricoTodos(VCIdentificadorPrimario const &idHistorico, bool bModo, bool bProgreso)
{
    // Starts at -1 so that 0 % is also reported; after that only a changed percentage is sent.
    int nUltimo = -1;
    const auto avanza = [&](int nPorcentaje) {
        if (!bProgreso || m_bEnServidor || nPorcentaje == nUltimo)
            return;
        nUltimo = nPorcentaje;
        emit progressChanged(nPorcentaje);
        VCIntento::AtiendeEventos();
    };
    auto pTodas = std::make_unique<VCTabladir>();
    std::unordered_set<unsigned int> vistos;              // a list can contain a master twice
    bool bAlguna = false;
    const bool bEntera = RecorreFichas(nullptr, [&](unsigned int i, unsigned int nMaestro) {
        // Needs 64 bits: 50,000,000 * 100 is over the 32-bit limit of 4,294,967,295. The last of
        // 200 records gives 99, so 100 is sent separately after the loop.
        avanza(int(quint64(i) * 100 / GetTabladir().GetCuenta()));
        VCTabladir suyas;
        // The master is noted before its records are loaded, so a repeated one is skipped even if
        // its first load failed.
        if (!vistos.insert(nMaestro).second || !m_pFicha->CargarHistorico(idHistorico, suyas, bModo))
            return;
        // Set even if suyas is empty: a successful load without records gives an empty list, not
        // null.
        bAlguna = true;
        for (unsigned int nDir : suyas)                   // no duplicates: each record has only one master
            pTodas->Add(nDir);
    });
    avanza(100);
    VCFichaDatos *pFicha = bEntera && bAlguna ? m_pFicha->CrearFichaHistorico(idHistorico) : nullptr;
    return pFicha ? CreaCon(pFicha, std::move(pTodas)) : nullptr;
}

VCProcesadorLista *VCProcesadorListaDatos::CargarMaestrosPrivada(VCIdentificadorPrimario const &idCampo, VCKeyArray const &claves)
{
    auto *pMaestro = static_cast<VCFichaDatos *>(m_pFicha->GetFichaMaestro(idCampo));
    if (!pMaestro)
        return nullptr;
    auto pTabladir = std::make_unique<VCTabladir>();
    VCKeyArray noHalladas(claves.GetKeylen());
    // Keys without a record end up in noHalladas, which isn't passed on to the caller.
    if (!pMaestro->BuscaMultiLeeKeyCodigo(claves, *pTabladir, noHalladas))
        return nullptr;
    // pMaestro isn't given away, because CreaCon() takes ownership; the new processor gets an
    // empty record of the same table.
    return CreaCon(pMaestro->CreaVacia(), std::move(pTabladir));
}

VCProcesadorLista *VCProcesadorListaDatos::CargarHistoricoFichaActual(VCIdentificadorPrimario const &idHistorico, bool bModo)
{
    return CreaDeHistorico(*m_pFicha, idHistorico, bModo);
}

VCProcesadorLista *VCProcesadorListaDatos::CargarHistoricoFichaActualTabladirOnly(VCIdentificadorPrimario const &idHistorico, bool bModo)
{
    return CreaDeHistorico(*m_pFicha, idHistorico, bModo);
}
