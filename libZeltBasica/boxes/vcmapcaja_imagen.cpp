#include "catalogue/genericos.h"
#include "flujo.h"
#include "historiatablas.h"
#include "model/vcmapobjeto.h"
#include "registry/vcmapestibador.h"
#include "vcmapcajadatos.h"
#include <QScopedValueRollback>
#include <QScopeGuard>
#include <new>

// The file of a box, big-endian. f is the format byte. "f >= 7": older formats don't have this item.
//
//   int16     magic CA1A
//   int32     version of the data stream, for all that follows
//   int8      format
//   QString   identifier; alias (f >= 7); int32 history number (f >= 2); QDateTime saved (f >= 3)
//   QString   name, version; int32 reserved; QString comments
//   VCImagen  icons of 32 and 64 pixels (f >= 4)
//   list      identifiers, names and versions of the inherited boxes            ... end of the header
//   map       palettes; fonts; list of languages
//   QByteArray filler, hash of the password, filler (f >= 5): the fillers only vary the position of the hash
//   objects, project tree (f >= 1), file bank (f >= 6); a data box ends with an int32 0
static constexpr qint16 nMagic = qint16(0xCA1A);
static constexpr qint8 nFormatoEscrito = 8;
static constexpr int nVersionFlujoMinima = 7;

void VCMapCaja::SaveCabecera(QDataStream &flujo) const
{
    flujo << nMagic << qint32(flujo.version()) << nFormatoEscrito << m_szID << m_szAlias << m_nHistoria << m_dtGuardada
          << m_szNombre << m_szVersion << m_nReservado << m_szComentarios << m_imgIcono32 << m_imgIcono64
          << m_aIDCajasHeredadas << m_aNombresCajasHeredadas << m_aVersionesCajasHeredadas;
}

static void IgualaLargo(QStringList &lista, int nLargo)
{
    while (lista.size() > nLargo)
        lista.removeLast();
    while (lista.size() < nLargo)
        lista.append(QString());
}

bool VCMapCaja::LoadCabecera(QDataStream &flujo, quint8 &nFormato)
{
    qint16 nMagicLeido = 0;
    qint32 nVersion = 0;
    flujo >> nMagicLeido;
    if (nMagicLeido != nMagic)
        return false;
    flujo >> nVersion;
    if (nVersion < nVersionFlujoMinima || !VCFlujo::FijaVersion(flujo, nVersion))
        return false;
    flujo >> nFormato;
    if (flujo.status() != QDataStream::Ok || nFormato > nFormatoEscrito)
        return false;

    flujo >> m_szID;
    if (nFormato >= 7)
        flujo >> m_szAlias;
    if (nFormato >= 2)
        flujo >> m_nHistoria;
    if (nFormato >= 3)
        LeeTiempo(flujo, m_dtGuardada);
    flujo >> m_szNombre >> m_szVersion >> m_nReservado >> m_szComentarios;
    if (nFormato >= 4)
        flujo >> m_imgIcono32 >> m_imgIcono64;
    LeeLista(flujo, m_aIDCajasHeredadas);
    LeeLista(flujo, m_aNombresCajasHeredadas);
    LeeLista(flujo, m_aVersionesCajasHeredadas);
    IgualaLargo(m_aNombresCajasHeredadas, m_aIDCajasHeredadas.size());
    IgualaLargo(m_aVersionesCajasHeredadas, m_aIDCajasHeredadas.size());
    return flujo.status() == QDataStream::Ok;
}

static QByteArray Relleno(QString const &szTexto, int nBytes)
{
    return VCMapCaja::EncriptaPassword(szTexto).left(nBytes);
}

void VCMapCaja::SaveBinary(QDataStream &flujo) const
{
    VCObjeto::SaveBinary(flujo);
    SaveCabecera(flujo);
    const QTime hora = QTime::currentTime();
    flujo << m_gestorPaletas << m_mapDefinesFont << m_aIdiomas
          << Relleno(hora.toString(QStringLiteral("HH:mm:ss")), hora.hour() + 3) << m_baPassword
          << Relleno(hora.toString(QStringLiteral("zzz")), hora.second() + 3);
    VCContenedorMapObjetos::SaveBinary(flujo);
    m_carpetaProyecto.SaveBinary(flujo);
    m_bankDir.SaveBinary(flujo);
}

bool VCMapCaja::LoadContenido(QDataStream &flujo)
{
    quint8 nFormato = 0;
    if (!LoadCabecera(flujo, nFormato))
        return false;
    flujo >> m_gestorPaletas >> m_mapDefinesFont;
    LeeLista(flujo, m_aIdiomas);
    if (nFormato >= 5) {
        QByteArray baRelleno;
        flujo >> baRelleno >> m_baPassword >> baRelleno;
    }
    {
        QScopedValueRollback<bool> aparte(m_bProyectoAparte, nFormato >= 1);
        if (flujo.status() != QDataStream::Ok || !VCContenedorMapObjetos::LoadBinary(flujo))
            return false;
    }
    if (nFormato == 0)
        return true;
    bool bLeida = m_carpetaProyecto.LoadBinary(flujo);
    if (bLeida && nFormato >= 6)
        bLeida = m_bankDir.LoadBinary(flujo);
    if (m_bankDir.m_szNombre != m_szID) {
        m_bankDir.m_szNombre = m_szID;
        m_bankDir.SetModified();
    }
    if (bLeida && nFormato <= 7)
        m_bankDir.Migracion7_11_to_7_12_MarcarItemsSalvablesOnDiskClient();
    AplicaHistoria(*this);
    if (GetEstibador()->m_bModoEdicion)
        AnotaHistoria(*this);                // the list of origins must exist before a change
    return bLeida;
}

bool VCMapCaja::LoadBinary(QDataStream &flujo)
{
    if (!VCObjeto::LoadBinary(flujo))
        return false;
    delete m_pProjectInfo.exchange(nullptr);
    const bool bLectura = !m_bBloqueada;     // false: already locked for editing, and stays so
    const auto alSalir = qScopeGuard([&] {
        if (bLectura)
            QuitaBloqueo();
    });
    m_bBloqueada = true;
    try {
        return LoadContenido(flujo) && flujo.status() == QDataStream::Ok;
    } catch (std::bad_alloc const &) {       // damaged length in one of Qt's own types
        return false;
    }
}

void VCMapCajaDatos::SaveBinary(QDataStream &flujo) const
{
    VCMapCaja::SaveBinary(flujo);
    flujo << qint32(0);
}

bool VCMapCajaDatos::LoadBinary(QDataStream &flujo)
{
    if (!VCMapCaja::LoadBinary(flujo))
        return false;
    qint32 nReservado = 0;
    if (!flujo.atEnd())                      // older versions didn't write it
        flujo >> nReservado;
    return flujo.status() == QDataStream::Ok;
}

// --- Header alone, and header with objects for scheduled tasks ----------------------------------------------------------

void VCMapCaja::SaveBinaryInfoDir(QDataStream &flujo) const
{
    SaveCabecera(flujo);
}

bool VCMapCaja::LoadBinaryInfoDir(QDataStream &flujo)
{
    quint8 nFormato = 0;
    if (!LoadCabecera(flujo, nFormato))
        return false;
    AjustaTipoCajaFromID();
    return true;
}

void VCMapCaja::SaveBinaryInfoDir_AndMapObjetosParaTareas(QDataStream &flujo) const
{
    SaveCabecera(flujo);
    ListaObjetos objetos;
    GetObjetos(EMITipoMapObjeto::Tabla, objetos);
    GetObjetosSegunOrigen(EMITipoMapObjeto::Proceso, EMIOrigenDeDatos::Ninguno, VCIdentificadorRef(), objetos);
    objetos.erase(std::remove_if(objetos.begin(), objetos.end(),
                                 [](VCMapObjeto const *p) { return p->TieneEstilo(VCMapObjeto::Privado); }), objetos.end());
    flujo << qint32(objetos.size());
    for (VCMapObjeto const *pObjeto : qAsConst(objetos))
        flujo << pObjeto->GetTipo() << pObjeto->GetIdentificador() << pObjeto->GetNombres();
}

bool VCMapCaja::LoadBinaryInfoDir_AndMapObjetosParaTareas(QDataStream &flujo)
{
    if (!LoadBinaryInfoDir(flujo))
        return false;
    qint32 nObjetos = 0;
    flujo >> nObjetos;
    for (int i = 0; i < nObjetos; i++) {
        EMITipoMapObjeto eTipo = EMITipoMapObjeto::Ninguno;
        VCIdentificadorPrimario id;
        VCStringsMapIdiomas nombres;
        flujo >> eTipo >> id >> nombres;
        if (flujo.status() != QDataStream::Ok || !EsTipoMapObjeto(eTipo))
            return false;
        VCMapObjeto *pObjeto = NewObjeto(eTipo);
        pObjeto->SetIdentificadorOnly(id, true);
        pObjeto->SetNombres(nombres);
    }
    return flujo.status() == QDataStream::Ok;
}
