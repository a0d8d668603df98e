#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "memory/vcruntablamemclient.h"
#include "model/values/vccampoobjeto.h"
#include "records/vcreglasregistro.h"
#include "records/vcregistro.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "records/caches/vccacheregistrostabla.h"
#include "session/operacionesrun.h"
#include "session/vcgestorsucursalesrun.h"
#include "vcmainsucursalrundata.h"

void VCMainSucursalRunData::DescartaSiDeshecha(unsigned int nTransaccion, VCResultado const &resultado)
{
    if (nTransaccion && resultado.HaDeshecho())
        TransaccionDeshecha(nTransaccion);
}

// Makes the views repaint: at the end of the transaction, or at once if there is none.
void VCMainSucursalRunData::AvisaEscritaEnMemoria(unsigned int nTransaccion)
{
    if (nTransaccion)
        GetGestorSucursalesRun()->AddTrnConTablasMemoria(nTransaccion);
    else
        emit refrescoCache();
}

// Caches the contents of object fields that were just sent. The returned record has their new references.
static void ArchivaContenidos(VCRegistro &registro, VCCacheRegistrosTabla &cache)
{
    registro.SetUnmodifiedAllCampoObjetos();
    VCRegistro::CamposObjeto const &campos = registro.GetCamposObjeto();
    for (auto it = campos.begin(); it != campos.end(); ++it) {
        QString szReferencia;
        registro.GetCampo(registro.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, it.key()), szReferencia);
        if (!szReferencia.isEmpty())
            cache.AddCampoObjeto(szReferencia, *it.value());
    }
}

// Returns true if the details of the record have to change with it: its code has changed
// or, for a sub-master, a master above it.
static bool CambiaPlurales(VCRegistro const &registro)
{
    VCMapObjeto const *pTabla = registro.GetMapTabla(), *pCodigo = GetCampoCodigo(pTabla);
    if (!registro.m_nDir || !pCodigo)
        return false;
    QList<VCIdentificadorPrimario> campos;
    GetIDCamposAscendientes(pCodigo, campos);
    campos.append(pCodigo->GetIdentificador());
    return std::any_of(campos.cbegin(), campos.cend(), [&](VCIdentificadorPrimario const &id) {
        return registro.HaCambiado(pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, id));
    });
}

// Returns true if the table can have extension records. Deleting a record also deletes these.
static bool TieneExtensiones(VCMapObjeto const *pTabla)
{
    for (int i = 0; i < NumeroCampos(pTabla); i++) {
        if (GetTipoCampoPuntero(pTabla, i) == EMITipoCampoPuntero::MaestroExtension)
            return true;
    }
    return false;
}

// Returns true if the server may change other records when it writes this one.
static bool TieneEfectos(VCRegistro const &registro)
{
    VCMapObjeto const *pTabla = registro.GetMapTabla();
    return pTabla->GetNumeroObjetos(EMITipoMapObjeto::Actualizacion) || pTabla->GetNumeroObjetos(EMITipoMapObjeto::Trigger) || CambiaPlurales(registro);
}

// The server stores the whole record. Others, or its own details, may have changed fields since it was read.
// So the fields that weren't changed here get their stored values first. Locks the record if this
// transaction hasn't locked or written it yet.
VCResultado VCMainSucursalRunData::PonSobreGuardado(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    VCMapObjeto const *pTabla = pRegistro->GetMapTabla();
    const unsigned int nDir = pRegistro->m_nDir;
    VCRegistro guardado(pTabla);
    guardado.m_nDir = nDir;
    const bool bSuya = GetGestorSucursalesRun()->HaEscrito(nTransaccion, this, pTabla->GetIdentificador(), nDir);
    const VCResultado leida = LeerRegistroPara(bSuya ? EPara::Decidir : EPara::Escribir, &guardado);      // locked: can't change
    if (!leida)
        return leida.EsFalloDeRed() ? Falla(pRegistro, leida) : VCResultado();           // writing it will report the reason
    const VCResultado suya = bSuya ? VCResultado() : LockLeerRegistro(nTransaccion, &guardado);
    if (!suya)
        return Falla(pRegistro, suya);
    if (!bSuya && MezclaSubMaestros(*pRegistro, guardado.GetBuffer()))
        return Falla(pRegistro, eCampoModificado);
    pRegistro->PonSobre(guardado.GetBuffer());
    return eBien;
}

VCResultado VCMainSucursalRunData::EscribeRegistro(EEscritura eEscritura, unsigned int nTransaccion, VCRegistro *pRegistro)
{
    pRegistro->m_nError = 0;
    if (eEscritura != eAlta && pRegistro->EsIgualAlViejo(pRegistro->GetBuffer()) && !pRegistro->IsModifiedAlgunCampoObjeto())
        return eBien;
    VCMapObjeto const *pTabla = pRegistro->GetMapTabla();
    Id const &idTabla = pTabla->GetIdentificador();
    VCGestorSucursalesRun *pGestor = GetGestorSucursalesRun();
    if (GetResidenciaTabla(pTabla) == EMIResidenciaTabla::Memoria) {
        VCRunTablaMemClient *pEnMemoria = GetTablaEnMemoria(idTabla);
        if (!pEnMemoria)
            return Falla(pRegistro, eTablaDesconocida);
        const VCResultado resultado = eEscritura == eAlta           ? pEnMemoria->AgregarRegistro(nTransaccion, pRegistro)
                                      : eEscritura == eModificacion ? pEnMemoria->ModificarRegistro(nTransaccion, pRegistro)
                                                                    : pEnMemoria->ModificarRegistroNoAsegurado(pRegistro);
        if (resultado)
            AvisaEscritaEnMemoria(nTransaccion);
        return resultado;
    }

    if (eEscritura == eModificacion && nTransaccion) {
        const VCResultado resultado = PonSobreGuardado(nTransaccion, pRegistro);
        if (!resultado)
            return resultado;
    }
    const bool bEfectos = TieneEfectos(*pRegistro);
    VCCacheRegistrosTabla *pCache = GetCacheRegistros(idTabla);
    VCCacheRegistrosTabla::Lectura escritura(pCache);
    VCLlamadaRun llamada(*this, eEscritura == eAlta ? eOpAgregarRegistro : eEscritura == eModificacion ? eOpModificarRegistro : eOpModificarRegistroNoAsegurado);
    if (eEscritura != eNoAsegurada)
        llamada.Transaccion(nTransaccion);
    llamada.Tabla(idTabla);
    const bool bEscrito = llamada.Ejecuta(
        [&](VCKrtlBlockingSocket &s) {
            s.AddToEnvio(*pRegistro);
            if (eEscritura == eNoAsegurada)
                s.AddToEnvio(pRegistro->GetBufferViejo().constData(), pRegistro->GetBufferViejo().size());
        },
        [&](VCKrtlBlockingSocket &s) {
            char cFicha = 1;
            if (eEscritura != eAlta)
                s.ReadResponse(&cFicha, 1, 60);
            if (cFicha != 1)
                return;
            s.ReadResponse(*pRegistro);
            pRegistro->IgualaBuffers();
        });
    if (!bEscrito) {
        if (llamada.EsFalloDeRed())                      // the record may have been written all the same
            pGestor->AnotaEfectos();
        DescartaSiDeshecha(nTransaccion, llamada.GetResultado());
        return Falla(pRegistro, llamada.GetResultado());
    }
    pGestor->AnotaEscrita(nTransaccion, this, idTabla, pRegistro->m_nDir);
    pGestor->AnotaCambio(nTransaccion);
    escritura.ArchivaEscrita(*pRegistro);
    ArchivaContenidos(*pRegistro, *pCache);
    if (eEscritura != eNoAsegurada && bEfectos)
        pGestor->AnotaEfectos();
    else if (eEscritura == eNoAsegurada && pGestor->RunControlRefrescoSucursalesDatos())
        emit refrescoCache();
    return eBien;
}

VCResultado VCMainSucursalRunData::AgregarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    return EscribeRegistro(eAlta, nTransaccion, pRegistro);
}

VCResultado VCMainSucursalRunData::ModificarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    return EscribeRegistro(eModificacion, nTransaccion, pRegistro);
}

VCResultado VCMainSucursalRunData::ModificarRegistroNoAsegurado(VCRegistro *pRegistro)
{
    return EscribeRegistro(eNoAsegurada, 0, pRegistro);
}

VCResultado VCMainSucursalRunData::LockLeerRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    pRegistro->m_nError = 0;
    VCMapObjeto const *pTabla = pRegistro->GetMapTabla();
    Id const &idTabla = pTabla->GetIdentificador();
    if (GetResidenciaTabla(pTabla) == EMIResidenciaTabla::Memoria) {
        VCRunTablaMemClient *pEnMemoria = GetTablaEnMemoria(idTabla);
        const VCResultado resultado = pEnMemoria ? pEnMemoria->LockLeerRegistro(nTransaccion, pRegistro)
                                                 : Falla(pRegistro, eTablaDesconocida);
        if (!resultado && nTransaccion)                  // for other tables the server does this
            AbortarTransaccion(nTransaccion);
        return resultado;
    }
    const unsigned int nDir = pRegistro->m_nDir;
    VCCacheRegistrosTabla::Lectura lectura(GetCacheRegistros(idTabla));
    VCLlamadaRun llamada(*this, eOpLockLeerRegistro);
    llamada.Transaccion(nTransaccion);
    llamada.Tabla(idTabla);
    const bool bLeido = llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(nDir); },
                                        [&](VCKrtlBlockingSocket &s) { s.ReadResponse(*pRegistro); });
    if (!bLeido) {
        pRegistro->Init(true);
        if (llamada.GetError() == eFichaYaNoExiste)
            lectura.ArchivaLibre(nDir);
        if (nTransaccion && !llamada.EsFalloDeRed() && llamada.GetError() != eFichaBloqueada)         // the server has rolled it back
            TransaccionDeshecha(nTransaccion);
        return Falla(pRegistro, llamada.GetResultado());
    }
    pRegistro->IgualaBuffers();
    // The record can contain changes of this transaction.
    GetGestorSucursalesRun()->AnotaEscrita(nTransaccion, this, idTabla, nDir);
    lectura.ArchivaEscrita(*pRegistro);
    return eBien;
}

VCResultado VCMainSucursalRunData::BorraRegistro(unsigned int nTransaccion, VCRegistro *pRegistro, bool bDesactualizar)
{
    pRegistro->m_nError = 0;
    VCMapObjeto const *pTabla = pRegistro->GetMapTabla();
    Id const &idTabla = pTabla->GetIdentificador();
    if (GetResidenciaTabla(pTabla) == EMIResidenciaTabla::Memoria) {
        VCRunTablaMemClient *pEnMemoria = GetTablaEnMemoria(idTabla);
        if (!pEnMemoria)
            return Falla(pRegistro, eTablaDesconocida);
        const VCResultado resultado = bDesactualizar ? pEnMemoria->BorrarRegistro(nTransaccion, pRegistro)
                                                     : pEnMemoria->BorrarRegistroSinDesactualizar(nTransaccion, pRegistro);
        if (resultado)
            AvisaEscritaEnMemoria(nTransaccion);
        return resultado;
    }
    VCLlamadaRun llamada(*this, bDesactualizar ? eOpBorrarRegistro : eOpBorrarRegistroSinDesactualizar);
    llamada.Transaccion(nTransaccion);
    llamada.Tabla(idTabla);
    if (!bDesactualizar)
        llamada.Param(false);
    if (!llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(pRegistro->m_nDir); })) {
        if (llamada.EsFalloDeRed())
            GetGestorSucursalesRun()->AnotaEfectos();
        DescartaSiDeshecha(nTransaccion, llamada.GetResultado());
        return Falla(pRegistro, llamada.GetResultado());
    }
    GetGestorSucursalesRun()->AnotaEscrita(nTransaccion, this, idTabla, pRegistro->m_nDir);
    GetGestorSucursalesRun()->AnotaCambio(nTransaccion);
    GetCacheRegistros(idTabla)->RemoveRegistro(pRegistro->m_nDir);
    if (TieneEfectos(*pRegistro) || TieneExtensiones(pTabla))
        GetGestorSucursalesRun()->AnotaEfectos();
    return eBien;
}

VCResultado VCMainSucursalRunData::BorrarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    const VCResultado resultado = BorraRegistro(nTransaccion, pRegistro, true);
    if (resultado)
        pRegistro->m_nDir = 0;
    return resultado;
}

VCResultado VCMainSucursalRunData::BorrarRegistroSinDesactualizar(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    return BorraRegistro(nTransaccion, pRegistro, false);
}

bool VCMainSucursalRunData::ExisteEnIndicesClaveUnica(VCRegistro *pRegistro, QList<VCMapObjeto *> &indices)
{
    VCMapObjeto const *pTabla = pRegistro->GetMapTabla();
    Id const &idTabla = pTabla->GetIdentificador();
    if (GetResidenciaTabla(pTabla) == EMIResidenciaTabla::Memoria) {
        VCRunTablaMemClient *pEnMemoria = GetTablaEnMemoria(idTabla);
        return pEnMemoria ? pEnMemoria->ExisteEnIndicesClaveUnica(pRegistro, indices) : bool(Falla(pRegistro, eTablaDesconocida));
    }
    QList<VCIdentificadorPrimario> ids;
    VCLlamadaRun llamada(*this, eOpExisteEnIndicesClaveUnica);
    llamada.Tabla(idTabla);
    const bool bLeidos = llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(*pRegistro); },
                                         [&](VCKrtlBlockingSocket &s) {
                                             unsigned short nCuantos = 0;
                                             s.ReadResponse(nCuantos);
                                             ids.clear();
                                             for (VCIdentificadorPrimario id; nCuantos > 0; nCuantos--) {
                                                 s.ReadResponse(id);
                                                 ids.append(id);
                                             }
                                         });
    if (!bLeidos)
        return Falla(pRegistro, llamada.GetResultado());
    for (VCIdentificadorPrimario const &id : qAsConst(ids)) {
        if (VCMapObjeto *pIndice = pTabla->GetObjeto(EMITipoMapObjeto::Indice, id))
            indices.append(pIndice);
    }
    return !ids.isEmpty();
}
