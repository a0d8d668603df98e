/*
 * Connects the commands on records with the session's instance, its tables and its transactions.
 * Tabla() finds a table through Instancia(), EnviaFichas() writes records to the reply, and
 * VCEnTransaccion holds a transaction for as long as one command uses it.
 */
#include "peticionfichas.h"
#include "records/vctabladir.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include "vcservidor.h"
#include <QSet>

VCInstanciaServidor Instancia(VCPeticion const &peticion)
{
    return peticion.pCatalogo->m_instancias.value(peticion.pSesion->nInstancia);
}

VCTablaPtr Tabla(VCPeticion const &peticion, int nParam)
{
    // Without an instance the code is 0, and the result is a null pointer that callers must
    // expect.
    const VCInstanciaServidor instancia = Instancia(peticion);
    return instancia.nCodigo != 0 ? peticion.servidor.m_fichas.GetTabla(instancia, peticion.Param(nParam)) : nullptr;
}

unsigned short ExigeInstancia(VCPeticion &peticion)
{
    return peticion.pSesion->nInstancia != 0 ? eBien : eInstanciaDesconocida;
}

void EnviaFicha(VCConexion &conexion, quint32 nFicha, QByteArray const &buffer)
{
    // The announced size exceeds that of the buffer by 9, so 100 bytes are announced as 109.
    // Change it together with the fields sent after it.
    conexion.AddToEnvio(static_cast<unsigned int>(buffer.size() + 9));
    conexion.AddToEnvio(nFicha);
    conexion.AddToEnvio(buffer);
    conexion.AddToEnvio(0, 1);
}

void EnviaFichas(VCPeticion &peticion, VCTablaServidor const &tabla, VCTabladir const &fichas)
{
    QVector<quint32> pedidas;
    QSet<quint32> vistas;
    for (const quint32 nFicha : fichas) {
        const int nAntes = vistas.size();
        // The set only grows if the number is new. So 7, 3, 7 becomes 7, 3, in the order of the
        // request.
        if (vistas.insert(nFicha); vistas.size() > nAntes)
            pedidas.append(nFicha);
    }
    peticion.servidor.m_fichas.LeeVarias(tabla, pedidas, [&](quint32 nFicha, QByteArray const &buffer) {
        peticion.conexion.ExigeSeguir();
        peticion.conexion.AddToEnvio(1, 1);
        EnviaFicha(peticion.conexion, nFicha, buffer);
    });
    peticion.conexion.AddToEnvio(0, 1);
}

VCEnTransaccion::VCEnTransaccion(VCPeticion const &peticion, QString const &szNumero)
    : m_fichas(peticion.servidor.m_fichas)
{
    // Hexadecimal. Unreadable text gives 0 too, and thus a transaction for this command alone.
    const quint32 nNumero = szNumero.toUInt(nullptr, 16);
    if (nNumero == 0)
        m_pTransaccion = m_fichas.m_transacciones.Inicia(peticion.pSesion->nFamilia, true);
    else
        m_nError = m_fichas.m_transacciones.Busca(nNumero, peticion.pSesion->nFamilia, m_pTransaccion);
    // Without the lock m_uso stays empty, which tells the destructor to leave bEnComando alone.
    if (m_nError != eBien)
        return;
    m_uso = std::make_unique<QMutexLocker>(&m_pTransaccion->uso);
    m_nError = m_pTransaccion->GetCodigo();              // the transaction may have ended while this command waited for uso
    // "++" includes the effect of "+".
    m_pTransaccion->bDosVeces = peticion.parametros.contains(QLatin1String("++"));
    m_pTransaccion->bSigueSiOcupada = m_pTransaccion->bDosVeces || peticion.parametros.contains(QLatin1String("+"));
    m_pTransaccion->nCliente = int(peticion.conexion.socketDescriptor());
    m_pTransaccion->bEnComando = true;
}

VCEnTransaccion::~VCEnTransaccion()
{
    // Still under the lock: m_uso is released after this body, and before m_pTransaccion because
    // it is declared later. The mutex therefore outlives its locker.
    if (m_pTransaccion && m_pTransaccion->bPropia)
        (void) m_fichas.Finaliza(m_pTransaccion);        // its writes are already committed or refused
    if (m_uso && std::exchange(m_pTransaccion->bEnComando, false) && m_pTransaccion->eFin != VCTransaccion::Abierta)
        m_pTransaccion->AcabaPasos();
}
