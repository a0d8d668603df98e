/*
 * Describes a computer and the program running on it, and holds a catalogue of operating systems.
 * An object is filled from the running process by Init() or InitBasica(), or from a stream by
 * LoadBinary(), so its getters may speak of another machine. The catalogue rests on two tables:
 * aSistemas has the text of single systems, aGrupos the code ranges of each group, which the group
 * functions reach through BuscaGrupo(). PerteneceA() has its own, wider ranges, so new codes must
 * fit both. The numbers of the system codes matter, because groups are defined by ranges and the
 * codes are stored in streams.
 */
#include "vsysinfo.h"
#include "script/registraclase.h"
#include "services/memoria.h"
#include <QDataStream>
#include <QLocale>
#include <QTouchDevice>

// Texts of the systems, searched from the top by GetSOString(). The macro only marks them for
// translation in the context VSysInfo; the translation happens in tr() at each call, so it follows
// the language in use.
static const struct {
    VSysInfo::ePlatformSO eSO;
    const char *pszTexto;
} aSistemas[] = {
    {VSysInfo::OsWin31, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows 3.x")},
    {VSysInfo::OsWin95, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows 95")},
    {VSysInfo::OsWin98, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows 98")},
    {VSysInfo::OsWinMe, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows Millenium")},
    {VSysInfo::OsDosBased, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows basado en MS-DOS")},
    {VSysInfo::OsWinNT, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows NT")},
    {VSysInfo::OsWin2000, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows 2000")},
    {VSysInfo::OsWinXP, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows XP")},
    {VSysInfo::OsWin2003, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows 2003")},
    {VSysInfo::OsWinVista, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows Vista")},
    {VSysInfo::OsWin7, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows 7")},
    {VSysInfo::OsWin8, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows 8")},
    {VSysInfo::OsWin81, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows 8.1")},
    {VSysInfo::OsWin10, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows 10")},
    {VSysInfo::OsNTBased, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows basado en núcleo NT")},
    {VSysInfo::OsWinCE, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows CE")},
    {VSysInfo::OsWinCENET, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows CE .NET")},
    {VSysInfo::OsWinCE5, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows CE 5.x")},
    {VSysInfo::OsWinCE6, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows CE 6.x")},
    {VSysInfo::OsCEBased, QT_TRANSLATE_NOOP("VSysInfo", "Microsoft Windows basado en núleo CE")},
    {VSysInfo::OsMacOS9_0, QT_TRANSLATE_NOOP("VSysInfo", "OS X 9.x")},
    {VSysInfo::OsMacOS10_0, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.0 (Cheetah)")},
    {VSysInfo::OsMacOS10_1, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.1 (Puma)")},
    {VSysInfo::OsMacOS10_2, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.2 (Jaguar)")},
    {VSysInfo::OsMacOS10_3, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.3 (Panther)")},
    {VSysInfo::OsMacOS10_4, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.4 (Tiger)")},
    {VSysInfo::OsMacOS10_5, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.5 (Leopard)")},
    {VSysInfo::OsMacOS10_6, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.6 (Snow Leopard)")},
    {VSysInfo::OsMacOS10_7, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.7 (Lion)")},
    {VSysInfo::OsMacOS10_8, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.8 (Mountain Lion)")},
    {VSysInfo::OsMacOS10_9, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.9 (Mavericks)")},
    {VSysInfo::OsMacOS10_10, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.10 (Yosemite)")},
    {VSysInfo::OsMacOS10_11, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.11 (El Capitan)")},
    {VSysInfo::OsMacOS10_12, QT_TRANSLATE_NOOP("VSysInfo", "OS X 10.12 (Sierra)")},
    {VSysInfo::OsMacBased, QT_TRANSLATE_NOOP("VSysInfo", "Basado en OS X")},
    {VSysInfo::OsEmbeddedLinux, QT_TRANSLATE_NOOP("VSysInfo", "Embedded Linux")},
    {VSysInfo::OsAIX, QT_TRANSLATE_NOOP("VSysInfo", "Aix")},
    {VSysInfo::OsBSD4, QT_TRANSLATE_NOOP("VSysInfo", "BSD 4.4")},
    {VSysInfo::OsUNIXWARE, QT_TRANSLATE_NOOP("VSysInfo", "Unixware7, OpenUnix 8")},
    {VSysInfo::OsBSDI, QT_TRANSLATE_NOOP("VSysInfo", "BSD")},
    {VSysInfo::OsCYGWIN, QT_TRANSLATE_NOOP("VSysInfo", "Cygwin")},
    {VSysInfo::OsDGUX, QT_TRANSLATE_NOOP("VSysInfo", "DG/UX")},
    {VSysInfo::OsDYNIX, QT_TRANSLATE_NOOP("VSysInfo", "Dynix/ptx")},
    {VSysInfo::OsFREEBSD, QT_TRANSLATE_NOOP("VSysInfo", "FreeBSD")},
    {VSysInfo::OsHPUX, QT_TRANSLATE_NOOP("VSysInfo", "HP-UX")},
    {VSysInfo::OsHURD, QT_TRANSLATE_NOOP("VSysInfo", "GNU Hurd")},
    {VSysInfo::OsIRIX, QT_TRANSLATE_NOOP("VSysInfo", "SGI Irix")},
    {VSysInfo::OsLINUX, QT_TRANSLATE_NOOP("VSysInfo", "Linux")},
    {VSysInfo::OsLYNX, QT_TRANSLATE_NOOP("VSysInfo", "LynxOS")},
    {VSysInfo::OsNETBSD, QT_TRANSLATE_NOOP("VSysInfo", "NetBSD")},
    {VSysInfo::OsOS2, QT_TRANSLATE_NOOP("VSysInfo", "OS2")},
    {VSysInfo::OsOPENBSD, QT_TRANSLATE_NOOP("VSysInfo", "OpenBSD")},
    {VSysInfo::OsOS2EMX, QT_TRANSLATE_NOOP("VSysInfo", "XFree - OS/2")},
    {VSysInfo::OsOSF, QT_TRANSLATE_NOOP("VSysInfo", "HP Tru64")},
    {VSysInfo::OsQNX6, QT_TRANSLATE_NOOP("VSysInfo", "QNX RTP 6.1")},
    {VSysInfo::OsQNX, QT_TRANSLATE_NOOP("VSysInfo", "QNX")},
    {VSysInfo::OsRELIANT, QT_TRANSLATE_NOOP("VSysInfo", "Relian Unix")},
    {VSysInfo::OsSCO, QT_TRANSLATE_NOOP("VSysInfo", "SCO OpenServer 5")},
    {VSysInfo::OsSOLARIS, QT_TRANSLATE_NOOP("VSysInfo", "Sun Solaris")},
    {VSysInfo::OsULTRIX, QT_TRANSLATE_NOOP("VSysInfo", "Dec Ultrix")},
    {VSysInfo::OsUNIX, QT_TRANSLATE_NOOP("VSysInfo", "Unix BDS/SYSV")},
    {VSysInfo::OsX11Based, QT_TRANSLATE_NOOP("VSysInfo", "Sistema basado en X11")},
    {VSysInfo::OsMacIOS, QT_TRANSLATE_NOOP("VSysInfo", "iOS")},
    {VSysInfo::OsMacIOS_4_3, QT_TRANSLATE_NOOP("VSysInfo", "iOS 4.3")},
    {VSysInfo::OsMacIOS_5_0, QT_TRANSLATE_NOOP("VSysInfo", "iOS 5.0")},
    {VSysInfo::OsMacIOS_5_1, QT_TRANSLATE_NOOP("VSysInfo", "iOS 5.1")},
    {VSysInfo::OsMacIOS_6_0, QT_TRANSLATE_NOOP("VSysInfo", "iOS 6.0")},
    {VSysInfo::OsMacIOS_6_1, QT_TRANSLATE_NOOP("VSysInfo", "iOS 6.1")},
    {VSysInfo::OsMacIOS_7_0, QT_TRANSLATE_NOOP("VSysInfo", "iOS 7.0")},
    {VSysInfo::OsMacIOS_7_1, QT_TRANSLATE_NOOP("VSysInfo", "iOS 7.1")},
    {VSysInfo::OsMacIOS_8_0, QT_TRANSLATE_NOOP("VSysInfo", "iOS 8.0")},
    {VSysInfo::OsMacIOS_8_1, QT_TRANSLATE_NOOP("VSysInfo", "iOS 8.1")},
    {VSysInfo::OsMacIOS_8_2, QT_TRANSLATE_NOOP("VSysInfo", "iOS 8.2")},
    {VSysInfo::OsMacIOS_8_3, QT_TRANSLATE_NOOP("VSysInfo", "iOS 8.3")},
    {VSysInfo::OsMacIOS_8_4, QT_TRANSLATE_NOOP("VSysInfo", "iOS 8.4")},
    {VSysInfo::OsMacIOS_9_0, QT_TRANSLATE_NOOP("VSysInfo", "iOS 9.0")},
    {VSysInfo::OsMacIOS_9_1, QT_TRANSLATE_NOOP("VSysInfo", "iOS 9.1")},
    {VSysInfo::OsMacIOS_9_2, QT_TRANSLATE_NOOP("VSysInfo", "iOS 9.2")},
    {VSysInfo::OsMacIOS_9_3, QT_TRANSLATE_NOOP("VSysInfo", "iOS 9.3")},
    {VSysInfo::OsMacIOS_10_0, QT_TRANSLATE_NOOP("VSysInfo", "iOS 10.0")},
    {VSysInfo::OsMacIOSBased, QT_TRANSLATE_NOOP("VSysInfo", "Basado en iOS")},
};

// Groups of operating systems: the range of their codes, and the code that means the whole group. A row without a group
// name is used for all group numbers of its platform.
static const struct {
    // The order of a platform's rows gives its group numbers: for Windows, 0 is the row of MS-DOS,
    // 1 that of NT and 2 that of CE. Moving a row changes what callers get for a number.
    VSysInfo::ePlatform ePlataforma;
    const char *pszGrupo;
    // Both ends belong to the range, and GetSOSPlatform() lists each number between them, so a
    // range shouldn't contain unused codes.
    int nDesde;
    int nHasta;
    VSysInfo::ePlatformSO eGenerico;
} aGrupos[] = {
    {VSysInfo::PlatformMacOS, QT_TRANSLATE_NOOP("VSysInfo", "OS X Based"), 304, 313, VSysInfo::OsMacBased},
    {VSysInfo::PlatformMacOS, QT_TRANSLATE_NOOP("VSysInfo", "iOS Based"), 600, 617, VSysInfo::OsMacIOSBased},
    {VSysInfo::PlatformWindows, QT_TRANSLATE_NOOP("VSysInfo", "MS-DOS based"), 1, 4, VSysInfo::OsDosBased},
    {VSysInfo::PlatformWindows, QT_TRANSLATE_NOOP("VSysInfo", "NT Based"), 100, 108, VSysInfo::OsNTBased},
    {VSysInfo::PlatformWindows, QT_TRANSLATE_NOOP("VSysInfo", "CE Based"), 200, 203, VSysInfo::OsCEBased},
    {VSysInfo::PlatformX11, nullptr, 500, 524, VSysInfo::OsX11Based},
    {VSysInfo::PlatformEmbeddedLinux, nullptr, 400, 400, VSysInfo::OsEmbeddedLinux},
};

// Returns a row of the static table, which stays valid for the whole run, or null if the platform
// has no such group. The return type is taken from the table because its struct has no name.
static decltype(&aGrupos[0]) BuscaGrupo(VSysInfo::ePlatform ePlataforma, int nGrupo)
{
    int n = 0;
    for (auto const &grupo : aGrupos) {
        // The counter advances only on named rows of the requested platform. Windows with group 2
        // passes the rows of MS-DOS and NT and returns CE; group 3 or -1 finds nothing. X11
        // returns its row for whatever number, as that row has no name.
        if (grupo.ePlataforma == ePlataforma && (!grupo.pszGrupo || n++ == nGrupo))
            return &grupo;
    }
    return nullptr;
}

VSysInfo::VSysInfo(VSysInfo const &otro)
    : VCObjeto(otro)
{
    *this = otro;
}

// The copy constructor relies on this too, so a new member has to be added here or copies will
// lack it.
VSysInfo &VSysInfo::operator=(VSysInfo const &otro)
{
    m_nEndian = otro.m_nEndian;
    m_nPlatform = otro.m_nPlatform;
    m_nSO = otro.m_nSO;
    m_szVersionQt = otro.m_szVersionQt;
    m_szVersionKorlan = otro.m_szVersionKorlan;
    m_nMemoria = otro.m_nMemoria;
    m_nBits = otro.m_nBits;
    m_interfaces = otro.m_interfaces;
    m_szCPU = otro.m_szCPU;
    m_szIdioma = otro.m_szIdioma;
    return *this;
}

QString VSysInfo::GetVersiones()
{
    // ZELT_VERSION is joined to the text before it by the compiler, so it must be a macro that
    // expands to a string literal.
    return QLatin1String(VersionKorlan) + QLatin1String(", Zelt " ZELT_VERSION);
}

// Leaves the list of network interfaces as it was; Init() is the variant that also reads it.
void VSysInfo::InitBasica()
{
    m_nEndian = Q_BYTE_ORDER == Q_LITTLE_ENDIAN ? LittleEndian : BigEndian;
    // The version of the Qt library loaded at run time, which can differ from the one used to
    // compile.
    m_szVersionQt = QString::fromLatin1(qVersion());
    m_szVersionKorlan = QString::fromLatin1(VersionKorlan);
    // The pointer size of this program, not of the system: a 32-bit build gives 32 on a 64-bit
    // system as well. The CPU below is determined at run time, so the two needn't agree.
    m_nBits = qint8(QSysInfo::WordSize);
    m_nPlatform = GetSystemPlatform();
    m_nSO = GetSystemSO();
    m_nMemoria = qint64(GetSizeMemoriaTotal());
    m_szCPU = QSysInfo::currentCpuArchitecture();
    // The default locale of the program, as language and country, such as es_ES.
    m_szIdioma = QLocale().name();
}

void VSysInfo::Init()
{
    InitBasica();
    loadNetworkInterfaces();
}

bool VSysInfo::LoadBinary(QDataStream &flujo)
{
    const bool bLeida = VCObjeto::LoadBinary(flujo);
    // The order and the types must match SaveBinary() exactly, since the stream carries no field
    // names. The CPU and the interfaces aren't part of the format and keep their values.
    flujo >> m_szVersionQt >> m_szVersionKorlan >> m_nPlatform >> m_nSO >> m_nBits >> m_nEndian >> m_nMemoria;
    // Data may end before the language. Clearing it first keeps an object that is loaded again
    // from showing the previous one.
    m_szIdioma.clear();
    // Whatever follows is taken for the language, so this object must be the last thing in its
    // stream.
    if (!flujo.atEnd())
        flujo >> m_szIdioma;
    // Reports the base's result only; whether the fields after it were read shows in the stream's
    // status.
    return bLeida;
}

void VSysInfo::SaveBinary(QDataStream &flujo) const
{
    VCObjeto::SaveBinary(flujo);
    // The language has to stay behind the other fields, because LoadBinary() treats it as
    // optional. Anything inserted before it shifts the fields for existing data.
    flujo << m_szVersionQt << m_szVersionKorlan << m_nPlatform << m_nSO << m_nBits << m_nEndian << m_nMemoria << m_szIdioma;
}

// Takes a snapshot: later changes to the network don't show until this is called again. Positions
// in the list count only the interfaces kept here, not those that Qt reports.
void VSysInfo::loadNetworkInterfaces()
{
    m_interfaces.clear();
    const auto todas = QNetworkInterface::allInterfaces();
    for (QNetworkInterface const &interfaz : todas) {
        if (interfaz.isValid() && !interfaz.flags().testFlag(QNetworkInterface::IsLoopBack))
            m_interfaces.append(interfaz);
    }
}

bool VSysInfo::getNetworkInterfaceIsUp(int nInterface) const
{
    // value() gives an invalid interface for a position outside the list; that one has no flags,
    // so the answer is false. The state is that of the last loadNetworkInterfaces().
    return m_interfaces.value(nInterface).flags().testFlag(QNetworkInterface::IsUp);
}

// --- catalogue of platforms and systems

QString VSysInfo::GetPlatformString(ePlatform ePlataforma)
{
    switch (ePlataforma) {
    case PlatformMacOS: return tr("OS X");
    case PlatformWindows: return tr("Microsoft Windows");
    case PlatformX11: return tr("X11");
    case PlatformEmbeddedLinux: return tr("Embedded Linux");
    // Covers values outside the catalogue too, such as a platform number read from a stream.
    default: return tr("Plataforma desconocida");
    }
}

int VSysInfo::GetNumeroGruposPlatform(ePlatform ePlataforma)
{
    int nGrupos = 0;
    // Each comparison adds 0 or 1. The result is 3 for Windows and 2 for OS X, and group numbers
    // run from 0 to one less. It is 0 for X11 and Embedded Linux, although BuscaGrupo() finds a
    // row for them.
    for (auto const &grupo : aGrupos)
        nGrupos += grupo.ePlataforma == ePlataforma && grupo.pszGrupo;
    return nGrupos;
}

QString VSysInfo::GetPlatformGroupString(ePlatform ePlataforma, int nGrupo)
{
    auto const *pGrupo = BuscaGrupo(ePlataforma, nGrupo);
    // A platform that isn't divided into groups has a row without a name, so it gets the text for
    // unknown ones as well.
    return pGrupo && pGrupo->pszGrupo ? tr(pGrupo->pszGrupo) : tr("Subplataforma desconocida");
}

void VSysInfo::GetSOSPlatform(ePlatform ePlataforma, int nGrupo, QList<ePlatformSO> &sistemas, bool bConGenerico)
{
    // Done before the search, so that an unknown group gives an empty list and not the caller's
    // old contents.
    sistemas.clear();
    auto const *pGrupo = BuscaGrupo(ePlataforma, nGrupo);
    if (!pGrupo)
        return;
    for (int i = pGrupo->nDesde; i <= pGrupo->nHasta; i++)
        sistemas.append(ePlatformSO(i));
    // Avoids listing the general code twice where it is itself the last of the range. Windows with
    // group 1 gives 100 to 108, followed by OsNTBased if that isn't 108. last() needs a list with
    // entries, which holds because no range in the table is empty.
    if (bConGenerico && pGrupo->eGenerico != sistemas.last())
        sistemas.append(pGrupo->eGenerico);
}

VSysInfo::ePlatformSO VSysInfo::GetPlatformSOGenerico(ePlatform ePlataforma, int nGrupo)
{
    if (auto const *pGrupo = BuscaGrupo(ePlataforma, nGrupo))
        return pGrupo->eGenerico;
    // Without a matching group, the code stands for the whole platform: Windows with group -1
    // gives OsAllWindowsBased. Platforms with an unnamed row don't get here, since their row
    // matches all group numbers.
    return ePlataforma == PlatformMacOS ? OsAllMacBased : ePlataforma == PlatformWindows ? OsAllWindowsBased : OsUnknow;
}

QString VSysInfo::GetSOString(ePlatformSO eSO)
{
    for (auto const &sistema : aSistemas) {
        if (sistema.eSO == eSO)
            return tr(sistema.pszTexto);
    }
    // The codes for a whole platform aren't in the table either; GetSOStringSelection() has texts
    // for them.
    return tr("Sistema desconocido");
}

// Text for a choice of systems, not for a detected one. OsUnknow therefore reads as all platforms,
// in line with PerteneceA(), where it matches everything.
QString VSysInfo::GetSOStringSelection(ePlatformSO eSO)
{
    switch (eSO) {
    case OsAllWindowsBased: return tr("Microsoft Windows");
    case OsAllMacBased: return tr("OS X");
    case OsUnknow: return tr("Todas las plataformas");
    default: return GetSOString(eSO);
    }
}

void VSysInfo::GetMimeSourceIcos(ePlatform ePlataforma, QString &szSenda)
{
    // Indexed by the platform's value, so the order must follow ePlatform, and a platform added
    // before PlatformCount needs an icon here.
    static const char *const aIconos[] = {"pf_macos_m", "pf_windows_m", "pf_x11_m", "pf_embeddedlinux_m"};
    // Must be tested before the array is used, as the value may lie outside the enumeration. Such
    // platforms get the icon for unknown ones.
    const bool bHay = ePlataforma >= 0 && ePlataforma < PlatformCount;
    szSenda = QStringLiteral(":/Resources/%1.png").arg(QLatin1String(bHay ? aIconos[ePlataforma] : "pf_unknow_m"));
}

// Tells whether eSO falls under eGenerico, which may be a single system, a group or a whole
// platform. System 105 belongs to OsNTBased and OsAllWindowsBased, but not to OsCEBased.
bool VSysInfo::PerteneceA(ePlatformSO eGenerico, ePlatformSO eSO)
{
    const auto entre = [eSO](int nDesde, int nHasta) { return eSO >= nDesde && eSO <= nHasta; };
    switch (eGenerico) {
    case OsUnknow: return true;
    case OsAllWindowsBased: return entre(1, 299);
    // These ranges take in whole blocks of numbers and go beyond those in aGrupos: 50 counts as
    // based on MS-DOS here, while GetSOSPlatform() lists only 1 to 4.
    case OsDosBased: return entre(1, 99);
    case OsNTBased: return entre(100, 199);
    case OsCEBased: return entre(200, 299);
    case OsAllMacBased: return entre(304, 699);  // includes the X11 systems: stored boxes may rely on it
    // Stops before the iOS codes: 605 isn't in this group, but it is in OsAllMacBased.
    case OsMacBased: return entre(304, 399);
    case OsX11Based: return entre(500, 599);
    case OsMacIOSBased: return entre(600, 699);
    // A single system matches only itself.
    default: return eSO == eGenerico;
    }
}

// --- versions

static quint32 ParteVersion(QString const &szVersion, int nPos)
{
    // For 4.12.7, position 1 gives 12. A part that is missing or isn't a plain number, such as 7b,
    // gives 0, so 4.12 and 4.12.0 can't be told apart.
    return szVersion.section(QLatin1Char('.'), nPos, nPos).toUInt();
}

void VSysInfo::GetNumeracionVersionKorlan(QString const &szVersion, unsigned char *pnMayor, unsigned char *pnMenor,
                                          unsigned char *pnRevision, unsigned char *pnBuild)
{
    unsigned char *const aPartes[] = {pnMayor, pnMenor, pnRevision, pnBuild};
    for (int i = 0; i < 4; i++) {
        // Callers pass null for the parts they don't want. Only the low 8 bits fit: a part of 300
        // arrives as 44, whereas GetKorlanVersionPos() returns it whole.
        if (aPartes[i])
            *aPartes[i] = static_cast<unsigned char>(ParteVersion(szVersion, i));
    }
}

quint32 VSysInfo::GetKorlanVersionPos(unsigned char nPos) const
{
    // Reads the version stored in the object, which after LoadBinary() is the one from the stream
    // and not that of this program.
    return ParteVersion(m_szVersionKorlan, nPos);
}

quint32 VSysInfo::GetQtVersionPos(unsigned char nPos) const
{
    return ParteVersion(m_szVersionQt, nPos);
}

bool VSysInfo::TienePantallaTactil()
{
    // The devices are examined on the first call and the answer is kept until the program ends. A
    // screen connected later goes unnoticed, and a call before Qt has registered its touch devices
    // would fix the answer at false.
    static const bool bTiene = TienePantallaTactilImplementacion();
    return bTiene;
}

bool VSysInfo::TienePantallaTactilImplementacion()
{
    const auto dispositivos = QTouchDevice::devices();
    for (QTouchDevice const *pDispositivo : dispositivos) {
        // Touch pads are in the same list of devices and mustn't count as a screen.
        if (pDispositivo->type() == QTouchDevice::TouchScreen)
            return true;
    }
    return false;
}

void registerVSysInfoClass(QScriptEngine *pMotor)
{
    // Only the static meta-object is handed over, so no VSysInfo has to exist at this point.
    RegistraClaseScript(pMotor, "VSysInfo", VSysInfo::staticMetaObject);
}
