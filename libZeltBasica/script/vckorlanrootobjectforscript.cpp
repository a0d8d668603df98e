/*
 * Gives a script access to the processor that runs it: its map object, its input, its local
 * variables, its transaction and its progress. Nearly everything is passed on to m_pProcesador.
 * Title, transaction state and event widget are taken from its main processor, so that nested
 * processors share them. createInputInterno must run before content can return anything.
 * EjecutarProceso starts another process, lends it the transaction of this one and hands its
 * output over to the caller.
 */
#include "vckorlanrootobjectforscript.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/instruccion.h"
#include "evaluacionscript.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "procesosscript.h"
#include "processes/vcintento.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "processes/vcrunvariables.h"
#include "records/vctabladir.h"
#include "script/info/vcinfoobjectforscript.h"
#include "services/memoria.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/records/vregister.h"
#include <QWidget>

using Raiz = VCKorlanRootObjectForScript;

static void AtiendeEventos()
{
    // Handles events only in the GUI thread; elsewhere setTitle and setProgress just store their
    // values and go on.
    if (isGuiThread())
        VCIntento::AtiendeEventos();
}

void Raiz::createInputInterno()
{
    VCIdentificadorRef tabla;
    // GetOrigen also fills in the table, which isn't needed here. Without a map object the origin
    // is Ninguno and both pointers stay null.
    const EMIOrigenDeDatos eOrigen = m_pProcesador->m_pMOMain ? m_pProcesador->m_pMOMain->GetOrigen(tabla) : EMIOrigenDeDatos::Ninguno;
    // The class of the processor has to match the origin of the map object, since qobject_cast
    // gives null otherwise. Call this function once: a second call would replace the pointer, but
    // the first object would remain as a child until this one is destroyed.
    if (eOrigen == EMIOrigenDeDatos::Ficha)
        m_pEntradaFicha = new VRegister(qobject_cast<VCProcesadorFicha *>(m_pProcesador), this);
    else if (eOrigen == EMIOrigenDeDatos::Lista)
        m_pEntradaLista = new VCKorlanRegisterListObjectForScript(qobject_cast<VCProcesadorLista *>(m_pProcesador), this);
}

// --- The object that runs ----------------------------------------------------------------------------------------------

int Raiz::objectType() const { return m_pProcesador->m_pMOMain ? int(m_pProcesador->m_pMOMain->GetTipo()) : -1; }
QString Raiz::objectName() const { return m_pProcesador->m_pMOMain ? m_pProcesador->m_pMOMain->GetNombre() : QString(); }
QObject *Raiz::objectInfo() const { return VCInfoObjectForScript::De(m_pProcesador->m_pMOMain); }

int Raiz::inputType() const
{
    VCIdentificadorRef tabla;
    // Without a map object the result is 0, the same as for an object that has no input.
    return m_pProcesador->m_pMOMain ? int(m_pProcesador->m_pMOMain->GetOrigen(tabla)) : 0;
}

int Raiz::outputType() const
{
    VCIdentificadorRef tabla;
    return m_pProcesador->m_pMOMain ? int(m_pProcesador->m_pMOMain->GetDestino(tabla)) : 0;
}

int Raiz::listSize() const
{
    // A list counts its records. Any other processor counts as a list of one if its origin is a
    // record and as an empty one if not, so the comparison below gives 1 or 0.
    if (VCProcesadorLista const *pLista = qobject_cast<VCProcesadorLista *>(m_pProcesador))
        return int(pLista->GetTabladir().GetCuenta());
    return m_pProcesador->m_eOrigen == EMIOrigenDeDatos::Ficha;
}

int Raiz::listPos() const
{
    // Agrees with listSize: a single record is at position 0 of 1, and -1 means that there is no
    // record at all.
    if (VCProcesadorLista const *pLista = qobject_cast<VCProcesadorLista *>(m_pProcesador))
        return pLista->GetPropietario()->m_nDirActual;
    return m_pProcesador->m_eOrigen == EMIOrigenDeDatos::Ficha ? 0 : -1;
}

// --- Local variables ---------------------------------------------------------------------------------------------------

VCCalculador *Raiz::GetEvaluador() const { return m_pProcesador->m_pCalculador.get(); }

VCDato const *Raiz::BuscaVariable(QString const &szID) const
{
    // The pointer leads into the processor's variables, so callers must copy the value and not
    // keep or delete it. The base class turns null into a default value.
    return m_pProcesador->m_pRunVariables ? m_pProcesador->m_pRunVariables->GetDato(VCIdentificadorPrimario(szID)) : nullptr;
}

VCDato Raiz::Elemento(QString const &szID, int nIndex) const
{
    // Returns a copy, unlike BuscaVariable, so the result stays valid if the variable changes
    // later. Missing variables and missing elements both become an empty text, which the typed
    // functions below then convert like any other value.
    VCDato const *pDato = m_pProcesador->m_pRunVariables ? m_pProcesador->m_pRunVariables->LeeElemento(VCIdentificadorPrimario(szID), nIndex) : nullptr;
    return pDato ? *pDato : VCDato(QString());
}

QString Raiz::varToString(QString szID, int n) const { return Elemento(szID, n).GetTexto(); }
double Raiz::varToDouble(QString szID, int n) const { return Elemento(szID, n).GetValor().toDouble(); }
qint64 Raiz::varToInt(QString szID, int n) const { return Elemento(szID, n).GetValor().toInt64(); }
// Decided by the integer value, so it agrees with varToInt for the same element.
bool Raiz::varToBool(QString szID, int n) const { return varToInt(szID, n) != 0; }
QDateTime Raiz::varToDateTime(QString szID, int n) const { return Elemento(szID, n).GetTiempo(); }
QDate Raiz::varToDate(QString szID, int n) const { return Elemento(szID, n).GetFecha(); }
QTime Raiz::varToTime(QString szID, int n) const { return Elemento(szID, n).GetHora(); }

void Raiz::setVar(QString szID, QVariant valor)
{
    // Without variables the assignment is dropped silently, just as reading then gives an empty
    // value.
    if (m_pProcesador->m_pRunVariables)
        m_pProcesador->m_pRunVariables->SetDato(VCIdentificadorPrimario(szID), DatoDeVariante(valor));
}

void Raiz::setVar(QString szID, int nIndex, QVariant valor)
{
    if (m_pProcesador->m_pRunVariables)
        m_pProcesador->m_pRunVariables->SetDato(VCIdentificadorPrimario(szID), nIndex, DatoDeVariante(valor));
}

// --- Transaction -------------------------------------------------------------------------------------------------------

bool Raiz::existTrans() const { return m_pProcesador->GetProcesadorPrincipal()->m_nTransaccion; }
// The test comes first because transactions aren't nested: a second beginTrans returns false and
// leaves the open one alone. commitTrans and rollbackTrans require the opposite. existTrans is
// virtual, so overriding it in a derived class also changes these three functions.
bool Raiz::beginTrans(QString szTitulo) { return !existTrans() && m_pProcesador->IniciarTransaccion(szTitulo); }
bool Raiz::commitTrans() { return existTrans() && m_pProcesador->FinalizarTransaccion(); }
bool Raiz::rollbackTrans() { return existTrans() && m_pProcesador->AbortarTransaccion(); }

// --- Progress ----------------------------------------------------------------------------------------------------------

// Scripts of QML pages have no m_pObjeto: the progress bar shows the name of the page.
void Raiz::initProgressBar() { m_pProcesador->InitProgressBar(m_pObjeto ? m_pObjeto : m_pProcesador->m_pMOMain); }
void Raiz::endProgressBar() { m_pProcesador->EndProgressBar(); }
void Raiz::clientEntertainer() { m_pProcesador->EntretenerKrtlSocket_JS(); }

void Raiz::setTitle(QString szTitulo)
{
    VCProcesador *pPrincipal = m_pProcesador->GetProcesadorPrincipal();
    // The title is stored before the signal is emitted, so a slot that reads m_szTitulo already
    // finds the new one.
    pPrincipal->m_szTitulo = szTitulo;
    emit pPrincipal->titleChanged(szTitulo);
    AtiendeEventos();
}

void Raiz::setProgress(int nPorcentaje)
{
    VCProcesador const *pPrincipal = m_pProcesador->GetProcesadorPrincipal();
    // Events are handled only if the stored percentage changes, since doing it at each call would
    // slow down long loops. A script that passes i * 100 / 100000 for each of 100000 records
    // changes the whole number only once every 1000 calls.
    const unsigned int nAntes = pPrincipal->m_nPorcentaje;
    m_pProcesador->SetPorcentajeRealizado(nPorcentaje);
    if (pPrincipal->m_nPorcentaje != nAntes)
        AtiendeEventos();
}

// --- Input and other objects -------------------------------------------------------------------------------------------

QObject *Raiz::content() const
{
    // Null if the process has no input or createInputInterno hasn't run yet.
    if (m_pEntradaFicha)
        return m_pEntradaFicha;
    return m_pEntradaLista;
}

QObject *Raiz::dataView() const { return m_pProcesador->GetProcesadorPrincipal()->m_pWidgetEventos; }
bool Raiz::runProcess(QString szIDProceso) { return EjecutaProcesoDesdeScript(m_pProcesador, szIDProceso); }

QVariant Raiz::calcFormulaKorlan(QString szFormula)
{
    // Scripts write formulas with the names of the boxes; VCFormula gets the text with their ids.
    QString szConIds;
    VCFormula::CambiaNombreCajaPorIdCaja(szFormula, szConIds);
    QVariant valor;
    // The formula is a temporary that ends with this statement, so its value is copied to the
    // variant right here.
    m_pProcesador->CalcularFormula(VCFormula(szConIds)).GetVariant(valor);
    return valor;
}

VCProcesador *Raiz::EjecutarProceso(EMIModoEjecucionInstruccion eModo, VCIdentificadorRef const &cola, VCMapObjeto const *pProceso,
                                    VCProcesador *pEntrada, bool &bResultado)
{
    VCProcesador *pPrincipal = m_pProcesador->GetProcesadorPrincipal(), *pLlamado = pEntrada->GetProcesadorPrincipal();
    // The called process works within the caller's open transaction, if there is one. The number
    // is copied between the main processors because existTrans looks for it there.
    pLlamado->m_nTransaccion = pPrincipal->m_nTransaccion;
    bool bHecho = false;
    switch (eModo) {
    case EMIModoEjecucionInstruccion::LocalSincrono:
        // The number has to come back on both ways out. If the process rolled back the transaction
        // and then threw, the caller would otherwise go on with the number of one that no longer
        // exists. The exception itself is passed on unchanged.
        try {
            bHecho = pEntrada->EjecutarProceso(pProceso, nullptr, nullptr);
        } catch (...) {
            pPrincipal->m_nTransaccion = pLlamado->m_nTransaccion;
            throw;
        }
        pPrincipal->m_nTransaccion = pLlamado->m_nTransaccion;       // the process may have rolled it back or begun another one
        break;
    // The only mode that uses the queue. This mode and the two server modes don't copy the
    // transaction number back.
    case EMIModoEjecucionInstruccion::LocalMultitarea: bHecho = pEntrada->EjecutarProcesoPlano2(pProceso, cola); break;
    case EMIModoEjecucionInstruccion::ServidorSincrono: bHecho = pEntrada->EjecutarProcesoPlano3(pProceso, true); break;
    case EMIModoEjecucionInstruccion::ServidorAsincrono: bHecho = pEntrada->EjecutarProcesoPlano4(pProceso, true); break;
    // An unknown mode runs nothing, so bHecho stays false and the function returns null.
    default: break;
    }
    // Comes before the test of bHecho, so that the end of a failed run is taken over too. An
    // exception skips it.
    pPrincipal->AsumeFinalDe(*pLlamado);
    if (!bHecho)
        return nullptr;
    // Set only on success, so the caller must give bResultado a value beforehand. Null as a result
    // isn't proof of failure, because a successful process may have no output.
    bResultado = pLlamado->m_bRetorno;
    // release() takes the output away from the called processor, which would otherwise delete it.
    // The output can now outlive that processor, so its link to a parent is cut before it is
    // returned.
    VCProcesador *pSalida = pLlamado->m_pProcesadorSalida.release();
    if (pSalida)
        pSalida->QuitaProcesadorPadre();
    return pSalida;
}
