/*
 * Creates, copies and identifies boxes and guards their changes. The constructors end in Inicia(),
 * which ties the file bank to the box, and both ways of copying share CopiaDatos(). New objects
 * come from the container base class and pass through EntraEnProyecto() into the project tree;
 * onPreDestroyObjeto() takes them out again. SetModified() throws unless m_bBloqueada is set, so
 * the lock has to come before a change.
 */
#include "vcmapcaja.h"
#include "model/vcmapobjeto.h"
#include "services/sessions/vcsitio.h"
#include "boxes/registry/vcmapestibador.h"
#include <QScopedValueRollback>
#include <QScopeGuard>

// Indexed by ECajaTipo, so the rows must keep the order of the enum. GetTipoCajaFromID() relies on
// the last letter of the extension.
static const struct { char const *pszNombre, *pszNombres, *pszIcono, *pszExtension; } aTipos[] = {
    {QT_TRANSLATE_NOOP("VCMapCaja", "Database"), QT_TRANSLATE_NOOP("VCMapCaja", "Databases"), "mc_db", "kcd"},
    {QT_TRANSLATE_NOOP("VCMapCaja", "Aplicacion"), QT_TRANSLATE_NOOP("VCMapCaja", "Aplicaciones"), "mc_app", "kca"},
};

VCMapCaja::VCMapCaja() : VCContenedorMapObjetos(Caja)
{
    Inicia();
}

VCMapCaja::VCMapCaja(ECajaTipo eTipo) : VCContenedorMapObjetos(Caja), m_eTipoCaja(eTipo)
{
    // Gives the file bank its name before Inicia() connects it to this box. Afterwards only a box that is locked for
    // editing can change it, and a new box isn't locked yet.
    GenerarID();
    Inicia();
}

VCMapCaja::VCMapCaja(VCMapCaja const &otra) : VCContenedorMapObjetos(otra)
{
    CopiaDatos(otra);
    Inicia();
    // Inicia() has overwritten the hash that CopiaDatos() copied, so it is set again.
    m_baPassword = otra.m_baPassword;
}

void VCMapCaja::Inicia()
{
    m_baPassword = EncriptaPassword(QString());
    m_bankDir.m_pCaja = this;
    connect(&m_bankDir, &VCBankItem::signalModified, this, &VCMapCaja::onBankDirQmlModifed);
}

VCMapCaja::~VCMapCaja()
{
    delete m_pProjectInfo;
    // The children are destroyed here because in the base destructor a virtual call would no
    // longer reach VCMapCaja::onPreDestroyObjeto(). The flag spares it the removal of single
    // project entries.
    m_bProyectoAparte = true;
    DestruyeHijos();
}

void VCMapCaja::CopiaDatos(VCMapCaja const &otra)
{
    {
        QScopedValueRollback<bool> bloqueada(m_bBloqueada, true);    // otherwise adding the copied objects would throw
        // The project tree is copied as a whole further down, so its entries needn't follow each
        // object here.
        QScopedValueRollback<bool> aparte(m_bProyectoAparte, true);
        VCContenedorMapObjetos::operator=(otra);
    }
    // The list holds bare pointers to earlier objects of this box, which aren't part of the copied
    // content.
    m_aLastObjetosModificados.clear();
    m_eTipoCaja = otra.m_eTipoCaja;
    m_szID = otra.m_szID;
    m_szAlias = otra.m_szAlias;
    m_nHistoria = otra.m_nHistoria;
    m_dtGuardada = otra.m_dtGuardada;
    m_szNombre = otra.m_szNombre;
    m_szVersion = otra.m_szVersion;
    m_nReservado = otra.m_nReservado;
    m_szComentarios = otra.m_szComentarios;
    m_imgIcono32 = otra.m_imgIcono32;
    m_imgIcono64 = otra.m_imgIcono64;
    m_aIDCajasHeredadas = otra.m_aIDCajasHeredadas;
    m_aNombresCajasHeredadas = otra.m_aNombresCajasHeredadas;
    m_aVersionesCajasHeredadas = otra.m_aVersionesCajasHeredadas;
    m_gestorPaletas = otra.m_gestorPaletas;
    m_mapDefinesFont = otra.m_mapDefinesFont;
    m_aIdiomas = otra.m_aIdiomas;
    m_baPassword = otra.m_baPassword;
    m_carpetaProyecto = otra.m_carpetaProyecto;
    m_bankDir = otra.m_bankDir;
    m_pSitio = otra.m_pSitio;
}

VCMapCaja &VCMapCaja::operator=(VCMapCaja const &otra)
{
    if (this == &otra)
        return *this;
    CopiaDatos(otra);
    m_bCreadaPorScript = false;
    m_nNivelEsquema = 0;
    // The result starts unlocked, whether or not either box was locked before.
    m_bBloqueada = false;
    // The old tree has been replaced; null stands for the root of the new one.
    m_pItemProyectoActual = nullptr;
    // exchange() clears the pointer before the deletion, so it never refers to a deleted object
    // and a new one can be created on demand.
    delete m_pProjectInfo.exchange(nullptr);
    return *this;
}

// --- Identity -----------------------------------------------------------------------------------------------------------

void VCMapCaja::GenerarID()
{
    // An identifier consists of the second and a number. Boxes created in the same second get increasing numbers, so that
    // no two identifiers of this process are equal.
    static QMutex mutex;
    static qint64 nUltimoSegundo = 0;
    static qint64 nUltimoNumero = -1;

    const QDateTime dtAhora = QDateTime::currentDateTime();
    const QLocale locale = QLocale::system();
    qint64 nSegundo = QDateTime(QDate(2006, 1, 1), QTime(0, 0)).secsTo(dtAhora);
    qint64 nNumero = int(locale.language()) + int(locale.country()) + dtAhora.time().msec();
    {
        QMutexLocker cierre(&mutex);
        // Example: the last box got number 700 and this one computes 700 in the same second. It
        // then gets max(700, 701) = 701, which is "jh" in base 36 after "jg".
        if (nSegundo <= nUltimoSegundo) {
            nSegundo = nUltimoSegundo;                               // also if the clock was set back
            nNumero = qMax(nNumero, nUltimoNumero + 1);
        }
        nUltimoSegundo = nSegundo;
        nUltimoNumero = nNumero;
    }
    QString szExtension;
    GetFileExtCajaTipo(szExtension);
    // This check comes before either name changes. If it throws, m_szID and the root of the file
    // bank still have the same name.
    m_bankDir.AseguraModificable();
    m_szID = QString::number(nSegundo, 36) + QString::number(nNumero, 36) + QLatin1Char('.') + szExtension;
    m_bankDir.m_szNombre = m_szID;
    m_bankDir.SetModified();
}

VCMapCaja::ECajaTipo VCMapCaja::GetTipoCajaFromID(QString const &szID)
{
    // An identifier ends in "kcd" or "kca", so the last letter decides. Any other ending, also
    // that of an empty identifier, counts as an application box.
    return szID.endsWith(QLatin1Char('d')) ? CajaDatos : CajaAplicacion;
}

void VCMapCaja::GetNombreAndVersion(QString &szTexto) const
{
    szTexto = m_szVersion.isEmpty() ? m_szNombre : m_szNombre + QLatin1Char(' ') + m_szVersion;
}

void VCMapCaja::GetPathLocal(QString &szPath) const
{
    if (!m_pSitio || !m_pSitio->EsLocal())
        return;
    m_pSitio->GetPathLocal(szPath);
    szPath += m_szID;
}

VCImagen const *VCMapCaja::GetMainIco(int nSize) const
{
    VCImagen const *pImagen = nSize == 32 ? &m_imgIcono32 : nSize == 64 ? &m_imgIcono64 : nullptr;
    return pImagen && !pImagen->isNull() ? pImagen : nullptr;
}

static QString SufijoSize(int nSize)
{
    // nSize is a step here, not a number of pixels: 2 and 1 have a suffix, any other value has
    // none.
    return QLatin1String(nSize == 2 ? "_g" : nSize == 1 ? "_m" : "");
}

void VCMapCaja::GetNombreCajaTipo(ECajaTipo eTipo, QString &szTexto)
{
    // A type beyond the table gives an empty text instead of reading past its end; the next two
    // methods do the same.
    szTexto = eTipo < std::size(aTipos) ? tr(aTipos[eTipo].pszNombre) : QString();
}

void VCMapCaja::GetNombreCajaTipos(ECajaTipo eTipo, QString &szTexto)
{
    szTexto = eTipo < std::size(aTipos) ? tr(aTipos[eTipo].pszNombres) : QString();
}

void VCMapCaja::GetFileExtCajaTipo(ECajaTipo eTipo, QString &szTexto)
{
    szTexto = eTipo < std::size(aTipos) ? QString::fromLatin1(aTipos[eTipo].pszExtension) : QString();
}

static QString PathIcono(int nTipo, char const *pszSufijo, int nSize)
{
    if (nTipo >= int(std::size(aTipos)))
        return QString();
    // Example: type 1 with the suffix "_on" and size 2 gives ":/Resources/mc_app_on_g.png".
    return QStringLiteral(":/Resources/%1%2%3.png")
        .arg(QLatin1String(aTipos[nTipo].pszIcono), QLatin1String(pszSufijo), SufijoSize(nSize));
}

void VCMapCaja::GetNameMimeSourceCajaTipo(ECajaTipo eTipo, QString &szPath, int nSize)
{
    szPath = PathIcono(eTipo, "", nSize);
}

void VCMapCaja::GetNameMimeSourceCajaTipoConLocks(QString &szPath, int nSize) const
{
    char const *pszSufijo = "";
    // Without a solution, or in a local one, the icon shows no lock state. Otherwise a complete
    // box that is locked here shows "_on" even if a user is set, whereas a locked header with a
    // user shows "_user".
    if (m_pSitio && !m_pSitio->EsLocal()) {
        const bool bUsuario = !GetUsuarioBloqueo().isEmpty();
        if (m_bCajaCompleta)                 // m_bBloqueada: locked by this program
            pszSufijo = m_bBloqueada ? "_on" : bUsuario ? "_user" : "_off";
        else                                 // only a header; m_bBloqueada: locked by anybody
            pszSufijo = !m_bBloqueada ? "_off" : bUsuario ? "_user" : "_on";
    }
    szPath = PathIcono(m_eTipoCaja, pszSufijo, nSize);
}

// --- Changes ------------------------------------------------------------------------------------------------------------

void VCMapCaja::AseguraModificable() const
{
    // The exception is a char const *, so a handler for std::exception doesn't catch it.
    if (!m_bBloqueada)
        throw "not locked";
}

void VCMapCaja::SetModified() const
{
    AseguraModificable();
    VCContenedorMapObjetos::SetModified();
}

void VCMapCaja::onBankDirQmlModifed()
{
    if (m_bBloqueada)                        // otherwise SetModified() would throw, which a slot must not do
        SetModified();
}

QString VCMapCaja::GetUsuarioBloqueo() const
{
    // The text is copied under the mutex and returned by value, so a caller never reads it while
    // another thread replaces it.
    QMutexLocker cierre(&m_mutex);
    return m_szUsuarioBloqueo;
}

void VCMapCaja::SetUsuarioBloqueo(QString const &szUsuario)
{
    QMutexLocker cierre(&m_mutex);
    m_szUsuarioBloqueo = szUsuario;
}

void VCMapCaja::QuitaBloqueo()
{
    QMutexLocker cierre(&m_mutex);
    m_bBloqueada = false;
    m_szUsuarioBloqueo.clear();
}

bool VCMapCaja::EsTipoValidoParaContenerlo(EMITipoMapObjeto eTipo)
{
    // Only main objects can be direct children of a box. After that the kind of box decides, and a
    // value outside the two known kinds accepts nothing.
    if (!EsTipoMapObjeto(eTipo) || !VCMapObjeto::EsMainObjeto(eTipo))
        return false;
    return m_eTipoCaja == CajaDatos ? VCMapObjeto::EsParaCajaDeDatos(eTipo)
        : m_eTipoCaja == CajaAplicacion && VCMapObjeto::EsParaCajaDeObjetos(eTipo);
}

// Adds an entry for a new object to the current folder, or to the parent folder if the current
// item isn't one. Null passes through, so a failed creation leaves no entry.
VCMapObjeto *VCMapCaja::EntraEnProyecto(VCMapObjeto *pObjeto)
{
    if (!pObjeto)
        return nullptr;
    // The QPointer also becomes null when the current item is deleted; the root then takes its
    // place.
    if (!m_pItemProyectoActual)
        m_pItemProyectoActual = &m_carpetaProyecto;
    VCProyectoItem *pActual = m_pItemProyectoActual;
    VCProyectoCarpeta *pCarpeta = pActual->EsCarpeta() ? static_cast<VCProyectoCarpeta *>(pActual) : pActual->m_pParent;
    pCarpeta->NewItem(pObjeto->GetTipo(), pObjeto->GetIdentificador());
    return pObjeto;
}

VCMapObjeto *VCMapCaja::NewObjeto(EMITipoMapObjeto eTipo)
{
    return EntraEnProyecto(VCContenedorMapObjetos::NewObjeto(eTipo));
}

VCMapObjeto *VCMapCaja::InsertNewObjeto(EMITipoMapObjeto eTipo, int nPosicion)
{
    return EntraEnProyecto(VCContenedorMapObjetos::InsertNewObjeto(eTipo, nPosicion));
}

VCMapObjeto *VCMapCaja::LoadBinaryNewObjeto(EMITipoMapObjeto eTipo, QDataStream &flujo)
{
    return EntraEnProyecto(VCContenedorMapObjetos::LoadBinaryNewObjeto(eTipo, flujo));
}

void VCMapCaja::onPreDestroyObjeto(VCMapObjeto *pObjeto)
{
    GetEstibador()->OnPreDestroyObjetoPrincipal();
    // The pointers are compared because another object may be registered under the same
    // identifier, and its project entry must stay.
    const bool bHijo = GetObjeto(pObjeto->GetTipo(), pObjeto->GetIdentificador()) == pObjeto;        // false if loading it failed
    VCContenedorMapObjetos::onPreDestroyObjeto(pObjeto);
    if (bHijo && !m_bProyectoAparte)
        m_carpetaProyecto.DeleteItem(pObjeto->GetTipo(), pObjeto->GetIdentificador());
    // The list holds bare pointers, so the object must leave it before it is destroyed.
    m_aLastObjetosModificados.removeOne(pObjeto);
}

// Moves the object to the front. If the list has 25 entries and the object is new to it, the
// oldest one goes first and the size is 25 again.
void VCMapCaja::SetLastObjetoModificado(VCMapObjeto const *pObjeto)
{
    if (m_aLastObjetosModificados.size() >= 25)
        m_aLastObjetosModificados.removeLast();
    m_aLastObjetosModificados.removeOne(pObjeto);
    m_aLastObjetosModificados.prepend(pObjeto);
}
