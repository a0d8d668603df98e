#pragma once
#include "comandos.h"
#include "records/vcfichas.h"

// Functions for the commands on records.

VCInstanciaServidor Instancia(VCPeticion const &peticion);           // instance of the session; nCodigo 0: none
unsigned short ExigeInstancia(VCPeticion &peticion);                 // for VCFilaComando::pAdmite
VCTablaPtr Tabla(VCPeticion const &peticion, int nParam);
// EnviaFicha() and EnviaFichas() send records without the contents of their object fields. A client would take
// received contents for changes by the user.
void EnviaFicha(VCConexion &conexion, quint32 nFicha, QByteArray const &buffer);
void EnviaFichas(VCPeticion &peticion, VCTablaServidor const &tabla, VCTabladir const &fichas);      // each once; skips missing ones

// Uses the client's transaction for one command. szNumero 0: starts a transaction only for this command.
class VCEnTransaccion
{
public:
    VCEnTransaccion(VCPeticion const &peticion, QString const &szNumero);
    ~VCEnTransaccion();

    unsigned short m_nError = eBien;
    VCTransaccionPtr m_pTransaccion;

private:
    VCFichas &m_fichas;
    std::unique_ptr<QMutexLocker> m_uso;
};
