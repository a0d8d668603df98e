/*
 * Packs a process and its input into a value that can be sent or queued, and turns such a value
 * back into a running processor. De() copies the input out of an existing processor as byte
 * images. Prepara() decodes them into a new processor that belongs to the given run. Ejecuta()
 * then starts the processor's main object and reduces the outcome to one error code.
 */
#include "vcencargo.h"
#include "catalogue/processes/proceso.h"
#include "commands/comandos.h"
#include "processes/data/procesadordatos.h"
#include "processes/vcprocesadorlista.h"
#include "processes/vcrunvariables.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "vcejecucion.h"

VCEncargo VCEncargo::De(VCProcesador &procesador, VCMapObjeto const *pProceso, bool bVariables)
{
    VCEncargo encargo;
    encargo.szProceso = pProceso->GetIdentificador().GetTexto();
    // The kind of input comes from the processor, not from the process, and Prepara() refuses it
    // if the process expects another kind. For a process without an origin, entrada stays empty.
    if (GetTipoOrigenProceso(pProceso) != EMIOrigenDeDatos::Ninguno)
        encargo.eOrigen = procesador.m_eOrigen;
    if (encargo.eOrigen == EMIOrigenDeDatos::Ficha)
        encargo.entrada = ImagenKrtl(*procesador.GetFicha()->m_pRegistro);
    else if (encargo.eOrigen == EMIOrigenDeDatos::Lista)
        encargo.entrada = ImagenKrtl(static_cast<VCProcesadorLista &>(procesador).GetTabladir());
    if (bVariables && procesador.m_pRunVariables)
        procesador.m_pRunVariables->SaveVariablesModificadas(encargo.variables);
    return encargo;
}

// The record may contain unsaved changes. Sets the stored record as its old buffer, so that they count as changes.
static bool PonFichaEncargada(VCFicha &ficha, QByteArray const &imagen)
{
    VCRegistro enviado(ficha.m_pRegistro->GetMapTabla());
    if (!LeeImagenKrtl(imagen, enviado))
        return false;
    // Must come before the next line: it reads the stored record whose number is in the image, and
    // that buffer then becomes the old one. If the image doesn't decode, ficha is left unchanged.
    ficha.Leer(enviado.m_nDir);
    enviado.SetBufferOnlyVie(ficha.m_pRegistro->GetBuffer());
    *ficha.m_pRegistro = enviado;
    return true;
}

// Every process can run without input: clients request this when they have none.
unsigned short VCEncargo::Prepara(VCEjecucion &ejecucion, VCProcesadorDestroyer &pProcesador) const
{
    VCMapObjeto const *pProceso = ejecucion.GetObjeto(EMITipoMapObjeto::Proceso, szProceso);
    if (!pProceso)
        return eProcesoNoEjecutable;
    ejecucion.m_pPedido = pProceso;
    VCIdentificadorRef tabla;
    bool bEntrada = true;
    if (eOrigen == EMIOrigenDeDatos::Ninguno) {
        pProcesador.reset(ejecucion.CreaProcesadorSinOrigen(pProceso));
    } else {
        // GetOrigen() also sets tabla, from which the processor is created below.
        if (pProceso->GetOrigen(tabla) != eOrigen)
            return eOrigenIncorrecto;
        const bool bFicha = eOrigen == EMIOrigenDeDatos::Ficha;
        pProcesador.reset(bFicha ? ProcesadorDatos_CrearProcesadorFicha(ejecucion, tabla)
                                 : ProcesadorDatos_CrearProcesadorLista(ejecucion, tabla));
        if (!pProcesador)
            return eTablaDesconocida;
        pProcesador->InitObjetoMain(pProceso);
        bEntrada = bFicha ? PonFichaEncargada(*pProcesador->GetFicha(), entrada)
                          : LeeImagenKrtl(entrada, *static_cast<VCProcesadorLista &>(*pProcesador).m_pTabladir);
    }
    if (!bEntrada || (!variables.isEmpty() && !pProcesador->m_pRunVariables->LoadVariablesModificadas(variables)))
        throw VCCargaCorrupta();
    return eBien;
}

unsigned short VCEncargo::Ejecuta(VCEjecucion &ejecucion, VCProcesador &procesador)
{
    ejecucion.Empieza();
    // The connection captures ejecucion by reference and lasts as long as procesador, so the run
    // must outlive the last progress signal.
    QObject::connect(&procesador, &VCProcesador::progressChanged, [&ejecucion](int nPorcentaje) { ejecucion.SetPorcentaje(nPorcentaje); });
    if (procesador.EjecutarProceso(procesador.m_pMOMain, nullptr, nullptr))
        return eBien;
    if (procesador.EstaSinFondo())
        return eTransaccionDeshecha;
    // The first code other than eBien wins, and the processor's own goes first. If that is eBien
    // but m_nFinTransaccion is 7, the result is 7.
    for (const unsigned short nError : {static_cast<unsigned short>(procesador.GetFin().GetCodigo()), ejecucion.m_nFinTransaccion}) {
        if (nError != eBien)
            return nError;
    }
    return eProcesoNoEjecutable;
}
