/*
 * Holds one client record and lets views request related data from a background reader. The
 * constructors differ in where the record comes from; GetClientFicha() casts it back to its client
 * type, and GetSucursal() takes the branch from it. The reader exists only after
 * InitThreadLectorFichas(). From then on, each request is queued first and the thread is started
 * afterwards.
 */
#include "vcprocesadorfichaclient.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"

VCProcesadorFichaClient::VCProcesadorFichaClient(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla)
    : VCProcesadorClient(new VCClientFicha(pSucursal, idTabla))
{
}

VCProcesadorFichaClient::VCProcesadorFichaClient(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla)
    : VCProcesadorClient(new VCClientFicha(pSucursal, tabla))
{
}

VCProcesadorFichaClient::VCProcesadorFichaClient(VCClientFicha const *pFicha)
    : VCProcesadorClient(pFicha->CreaVacia())
{
}

VCProcesadorFichaClient::VCProcesadorFichaClient(std::unique_ptr<VCFichaDatos> pFicha)
    : VCProcesadorClient(pFicha.release())
{
}

// The reader and m_bParaEliminar aren't copied: the copy has no thread until
// InitThreadLectorFichas() is called on it, and its flag is false.
VCProcesadorFichaClient::VCProcesadorFichaClient(VCProcesadorFichaClient const &otro)
    : VCProcesadorClient(otro)
{
}

VCProcesadorFichaClient::~VCProcesadorFichaClient() = default;

// The cast isn't checked, so a constructor must not pass any other kind of record to the base
// class.
VCClientFicha *VCProcesadorFichaClient::GetClientFicha() const { return static_cast<VCClientFicha *>(m_pFicha); }
VCMainSucursalRun *VCProcesadorFichaClient::GetSucursal() const { return GetClientFicha()->GetSucursal(); }

// --- Reader thread -----------------------------------------------------------------------------------------------------

void VCProcesadorFichaClient::InitThreadLectorFichas()
{
    m_pLector = std::make_unique<VCThreadLectorClient>(nullptr);
}

void VCProcesadorFichaClient::StartThreadLectorFichas()
{
    // Without a reader, starting and stopping do nothing, so both can be called before
    // InitThreadLectorFichas().
    if (m_pLector)
        m_pLector->Arranca();
}

void VCProcesadorFichaClient::StopThreadLectorFichas()
{
    if (m_pLector)
        m_pLector->stop();
}

void VCProcesadorFichaClient::AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna)
{
    // Unlike start and stop, the requests need an existing reader. Queueing comes before the start
    // so that a newly started thread already finds the request.
    m_pLector->AddColaThreadLectorFichasMaestras(pFicha, claveCodigo, nFila, nColumna);
    StartThreadLectorFichas();
}

void VCProcesadorFichaClient::AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna)
{
    m_pLector->AddColaThreadLectorObjetos(pFicha, szReferencia, nFila, nColumna);
    StartThreadLectorFichas();
}

void VCProcesadorFichaClient::AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice,
                                                              QByteArray const &clave, int nFila, int nColumna)
{
    m_pLector->AddColaThreadLectorFichasVarias(pFicha, idIndice, clave, nFila, nColumna);
    StartThreadLectorFichas();
}
