#include "vckorlanregisterlistobjectforscript.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/historico.h"
#include "script/evaluacionscript.h"
#include "ficheros.h"
#include "flujo.h"
#include "formula/vccalculador.h"
#include "records/vcficha.h"
#include "script/procesosscript.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "records/vcregistro.h"
#include "processes/vcrunvariables.h"
#include "records/vctabladir.h"
#include "script/info/vcinfotableobjectforscript.h"
#include "script/vckorlanrootobjectforscript.h"
#include "vregister.h"
#include <QFile>

using Lista = VCKorlanRegisterListObjectForScript;

Lista::VCKorlanRegisterListObjectForScript(VCKorlanRootObjectForScript *pRaiz, QObject *pParent)
    : VCValoresScript(pParent)
    , m_bProcesadorPropio(true)
    , m_pRaiz(pRaiz)
{
}

Lista::VCKorlanRegisterListObjectForScript(VCProcesadorLista *pProcesador, QObject *pParent)
    : VCValoresScript(pParent)
    , m_bProcesadorPropio(false)
    , m_pProcesador(pProcesador)
{
}

Lista::~VCKorlanRegisterListObjectForScript()
{
    Suelta();
}

void Lista::Suelta()
{
    LimpiarNavegante();
    m_pPosicionado.reset();
    m_pProcesadorPosicionado.reset();
    if (m_bProcesadorPropio)
        delete std::exchange(m_pProcesador, nullptr);
}

void Lista::LimpiarNavegante()
{
    m_pRelacionada.reset();
    m_pProcesadorRelacionado.reset();
}

VCMapObjeto const *Lista::GetMapTabla() const { return m_pProcesador ? m_pProcesador->GetMapTabla() : nullptr; }
QObject *Lista::tableInfo() const { return VCInfoTableObjectForScript::De(GetMapTabla()); }
VCCalculador *Lista::GetEvaluador() const { return m_pProcesador ? m_pProcesador->m_pCalculador.get() : nullptr; }

VCDato const *Lista::BuscaVariable(QString const &szID) const
{
    return m_pProcesador && m_pProcesador->m_pRunVariables ? m_pProcesador->m_pRunVariables->GetDato(VCIdentificadorPrimario(szID)) : nullptr;
}

// --- Table and storage -------------------------------------------------------------------------------------------------

bool Lista::setTable(VCIdentificadorRef const &tabla)
{
    if (!m_pRaiz)                                         // results of processes, for example, keep their table
        return GetMapTabla();
    Suelta();
    if (GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla)) {
        VCProcesadorDestroyer pNuevo(m_pRaiz->GetProcesador()->CrearProcesadorLista(tabla));
        m_pProcesador = qobject_cast<VCProcesadorLista *>(pNuevo.get());
        if (m_pProcesador) {
            pNuevo.release();
            m_pProcesador->SetProcesadorPadre(m_pRaiz->GetProcesador());
        }
    }
    return GetMapTabla();
}

bool Lista::setTable(QString szIdRefTable)
{
    VCIdentificadorRef tabla;
    return GetEstibador()->ConvertStringToIdRef(szIdRefTable, tabla) && setTable(tabla);
}

static constexpr quint32 nMarca = 0x8FB26774;

void Lista::SaveBinary(QDataStream &flujo) const
{
    VCTabladir const &tabladir = m_pProcesador->GetTabladir();
    flujo << nMarca << m_szTitulo << GetMapTabla()->GetFullID() << quint32(tabladir.GetCuenta());
    for (quint32 nDir : tabladir)
        flujo << nDir;
}

bool Lista::LoadBinary(QDataStream &flujo)
{
    quint32 nLeida = 0, nCuenta = 0;
    QString szTitulo;
    VCIdentificadorRef tabla;
    flujo >> nLeida;
    if (nLeida != nMarca)
        return false;
    flujo >> szTitulo >> tabla >> nCuenta;
    QVector<quint32> posiciones;
    LeeContados(flujo, nCuenta, [&posiciones](QDataStream &f) {
        quint32 nDir = 0;
        f >> nDir;
        posiciones.append(nDir);
    });
    if (flujo.status() != QDataStream::Ok)
        return false;
    m_szTitulo = szTitulo;
    if (!setTable(tabla) || GetMapTabla()->GetFullID() != tabla)         // the data has record numbers of another table
        return false;
    for (quint32 nDir : qAsConst(posiciones))
        m_pProcesador->AddDir(nDir);
    return true;
}

QByteArray Lista::saveToData() const
{
    QByteArray baImagen;
    if (GetMapTabla()) {
        VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
        SaveBinary(flujo);
    }
    return baImagen;
}

bool Lista::saveToFile(QString szPathFile) const { return GetMapTabla() && EscribeFichero(szPathFile, saveToData()); }

bool Lista::loadFromData(QByteArray baBuffer)
{
    VCFlujo flujo(baBuffer);
    return LoadBinary(flujo);
}

bool Lista::loadFromFile(QString szPathFile)
{
    QFile fichero(szPathFile);
    return fichero.open(QIODevice::ReadOnly) && loadFromData(fichero.readAll());
}

// --- Contents and order ------------------------------------------------------------------------------------------------

bool Lista::load(QString szIndice, QVariantList avKeyPartsResol)
{
    if (!m_pProcesador)
        return false;
    m_pProcesador->ClearTabladir();
    if (!GetMapTabla())
        return false;
    QList<VCDato> valores;
    for (QVariant const &valor : qAsConst(avKeyPartsResol))
        valores.append(VCDato(valor));
    const VCProcesadorDestroyer pCargada(m_pProcesador->CargarLista(GetMapTabla()->GetFullID(), VCIdentificadorPrimario(szIndice), valores));
    VCProcesadorLista *pLista = qobject_cast<VCProcesadorLista *>(pCargada.get());
    if (pLista)
        m_pProcesador->SetTabladir(pLista->CapturaTabladir());
    return pLista;
}

int Lista::size() const { return m_pProcesador ? int(m_pProcesador->GetTabladir().GetCuenta()) : 0; }
int Lista::pos() const { return m_pProcesador ? m_pProcesador->GetPropietario()->m_nDirActual : 0; }

void Lista::clear()
{
    if (m_pProcesador)
        m_pProcesador->ClearTabladir();
}

void Lista::invert()
{
    if (m_pProcesador)
        m_pProcesador->InvertirOrden();
}

void Lista::sort(QString szCampo) { sort(QStringList(szCampo)); }

void Lista::sort(QStringList campos)
{
    if (m_pProcesador)
        m_pProcesador->Ordenar(campos, false, nullptr);
}

void Lista::append(VRegister *pVR)
{
    if (pVR && pVR->exist() && EsDeLaTabla(pVR->GetFicha()->m_pRegistro->GetMapTabla()))
        m_pProcesador->AddDir(pVR->GetFicha()->GetDir());
}

void Lista::remove(VRegister *pVR)
{
    if (!pVR || !pVR->exist() || !EsDeLaTabla(pVR->GetFicha()->m_pRegistro->GetMapTabla()))
        return;
    const unsigned int n = m_pProcesador->GetPropietario()->m_pTabladir->LocalizarDir(pVR->GetFicha()->GetDir());
    if (n != VCTabladir::NoEsta)
        m_pProcesador->RemoveDirAt(n, 1);
}

// These functions pass a copy of the other list, because the processor also changes its argument.
void Lista::append(VCKorlanRegisterListObjectForScript *pVRL)
{
    if (pVRL && EsDeLaTabla(pVRL->GetMapTabla())) {
        VCTabladir otra(pVRL->m_pProcesador->GetTabladir());
        m_pProcesador->Anadir(otra, false);
    }
}

void Lista::remove(VCKorlanRegisterListObjectForScript *pVRL)
{
    if (pVRL && EsDeLaTabla(pVRL->GetMapTabla())) {
        VCTabladir otra(pVRL->m_pProcesador->GetTabladir());
        m_pProcesador->Quitar(otra);
    }
}

void Lista::cross(VCKorlanRegisterListObjectForScript *pVRL)
{
    if (pVRL && EsDeLaTabla(pVRL->GetMapTabla())) {
        VCTabladir otra(pVRL->m_pProcesador->GetTabladir());
        m_pProcesador->Cruzar(otra);
    }
}

void Lista::removeAt(int nIndex)
{
    if (nIndex >= 0 && nIndex < size())
        m_pProcesador->RemoveDirAt(unsigned(nIndex), 1);
}

// --- Records -----------------------------------------------------------------------------------------------------------

QObject *Lista::LeeEn(int nIndex, bool bBloqueando)
{
    if (!m_pProcesador)
        return nullptr;
    if (!m_pPosicionado) {
        VCProcesadorDestroyer pNuevo(m_pProcesador->CrearProcesadorFichaMismaTabla());
        if (!qobject_cast<VCProcesadorFicha *>(pNuevo.get()))
            return nullptr;
        m_pProcesadorPosicionado.reset(static_cast<VCProcesadorFicha *>(pNuevo.release()));
        m_pProcesadorPosicionado->SetProcesadorPadre(m_pProcesador);
        m_pPosicionado = std::make_unique<VRegister>(m_pProcesadorPosicionado.get(), this);
    }
    int nError = VRegister::ErrorNone;
    if (nIndex < 0 || nIndex >= size()) {
        nError = VRegister::ErrorIndexOutOfRange;
    } else if (const unsigned int nDir = m_pProcesador->GetTabladir().GetDir(unsigned(nIndex)); !nDir) {
        nError = VRegister::ErrorNullDir;
    } else if (bBloqueando) {
        const unsigned int nTransaccion = m_pProcesador->GetProcesadorPrincipal()->m_nTransaccion;
        if (!EnTransaccionDeScript(m_pProcesador, [&] { return m_pProcesador->LockLeerEn(unsigned(nIndex), *m_pPosicionado->GetFicha(), nTransaccion); }))
            nError = VRegister::ErrorReadLocking;
    } else if (!m_pPosicionado->GetFicha()->Leer(nDir)) {
        nError = VRegister::ErrorRead;
    }
    m_pPosicionado->SetError(nError);
    return m_pPosicionado.get();
}

// Reads ahead a block of records if the script goes through the list in order. Otherwise
// each record would need a call to the server.
void Lista::Adelanta(int nIndex)
{
    if (std::exchange(m_nUltimaLeida, nIndex) != nIndex - 1)
        m_nFinAdelantadas = 0;
    else if (nIndex >= m_nFinAdelantadas && nIndex < size())
        m_nFinAdelantadas = int(m_pProcesador->OptimizaLecturas(unsigned(nIndex), m_pPosicionado ? m_pPosicionado->GetFicha() : nullptr));
}

QObject *Lista::readAt(double dIndex)
{
    const int nIndex = qIsNaN(dIndex) ? 0 : int(qBound(-1.0, dIndex, double(INT_MAX)));
    Adelanta(nIndex);
    return LeeEn(nIndex, false);
}

QObject *Lista::readLockingAt(int nIndex) { return LeeEn(nIndex, true); }

QObjectList Lista::multiSplit(QString szCampo)
{
    QObjectList grupos;
    if (!m_pProcesador)
        return grupos;
    QList<VCTabladir *> listas;
    QList<VCDato> valores;
    m_pProcesador->MultiPartir(szCampo, listas, valores);
    for (int i = 0; i < listas.size(); i++) {
        VCProcesador *pNuevo = m_pProcesador->CrearProcesadorLista(GetMapTabla()->GetFullID());
        VCProcesadorLista *pLista = static_cast<VCProcesadorLista *>(pNuevo);
        pLista->SetTabladir(listas.at(i));
        auto *pGrupo = new Lista(pLista, this);
        pGrupo->m_bProcesadorPropio = true;
        pGrupo->m_szTitulo = valores.at(i).GetTexto();
        grupos.append(pGrupo);
    }
    return grupos;
}

// Returns the object for a list of related records. Takes ownership of pNuevo; if it is
// null, the list is empty and has no table.
QObject *Lista::PonRelacionada(VCProcesador *pNuevo)
{
    VCProcesadorDestroyer nuevo(pNuevo);
    if (qobject_cast<VCProcesadorLista *>(pNuevo)) {
        m_pProcesadorRelacionado.reset(static_cast<VCProcesadorLista *>(nuevo.release()));
        m_pProcesadorRelacionado->SetProcesadorPadre(m_pProcesador);
    }
    m_pRelacionada = std::make_unique<Lista>(m_pProcesadorRelacionado.get(), this);
    return m_pRelacionada.get();
}

QObject *Lista::loadPlurals(QString szHistorico)
{
    LimpiarNavegante();
    if (!GetMapTabla())
        return nullptr;
    const VCIdentificadorPrimario idHistorico
        = GetIDActualHistorico(GetMapTabla(), VCIdentificadorPrimario(szHistorico), m_pProcesador->GetProcesadorPrincipal()->m_pMOMain);
    if (VCProcesadorLista *pPlurales = m_pProcesador->CargarHistoricoTodos(idHistorico, true, false))
        return PonRelacionada(pPlurales);
    VCMapObjeto const *pHistorico = GetMapTabla()->GetObjeto(EMITipoMapObjeto::Historico, idHistorico);
    return pHistorico ? PonRelacionada(m_pProcesador->CrearProcesadorLista(GetIDTablaHistorico(pHistorico))) : nullptr;
}

QObject *Lista::loadMasters(QString szCampo)
{
    LimpiarNavegante();
    if (!GetMapTabla())
        return nullptr;
    const VCIdentificadorPrimario idCampo(szCampo);
    if (VCProcesadorLista *pMaestros = m_pProcesador->CargarMaestros(idCampo, false))
        return PonRelacionada(pMaestros);
    VCMapObjeto const *pCampo = GetMapTabla()->GetObjeto(EMITipoMapObjeto::Campo, idCampo);
    return PonRelacionada(pCampo && GetMapTablaEnlazada(pCampo) ? m_pProcesador->CrearProcesadorLista(GetIDTablaEnlazada(pCampo)) : nullptr);
}

bool Lista::runProcess(QString szIDProceso) { return EjecutaProcesoDesdeScript(m_pProcesador, szIDProceso); }
