#pragma once
#include "comandos.h"
#include "records/vcfichas.h"

// What the commands on records have in common.

VCInstanciaServidor Instancia(VCPeticion const &peticion);           // the session's; its number is 0 without one
unsigned short ExigeInstancia(VCPeticion &peticion);                 // before a large payload is kept
VCTablaPtr Tabla(VCPeticion const &peticion, int nParam);
// Answers to reads carry no contents of object fields: each would mark its field as changed before anybody typed.
void EnviaFicha(VCConexion &conexion, quint32 nFicha, QByteArray const &buffer);
void EnviaFichas(VCPeticion &peticion, VCTablaServidor const &tabla, VCTabladir const &fichas);      // each once, missing ones left out

// A command inside the client's transaction, or in one of its own when the number is 0.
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
