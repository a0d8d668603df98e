#pragma once
#include "model/vcobjeto.h"
#include <QList>
#include <QNetworkInterface>
#include <QString>

class QScriptEngine;

// Information about the machine on which a client runs. Clients send it with each login, and scripts can read it. Also
// contains the catalogue of platforms and operating systems.
class VSysInfo : public VCObjeto
{
    Q_OBJECT
public:
    enum Endian { BigEndian = 0, LittleEndian = 1 };
    Q_ENUM(Endian)
    enum ePlatform {
        PlatformMacOS = 0,
        PlatformWindows = 1,
        PlatformX11 = 2,
        PlatformEmbeddedLinux = 3,
        PlatformCount = 4,
        PlatformUnknow = -1
    };
    Q_ENUM(ePlatform)
    // Each family has a hundred codes. 0, 398 and the codes that end in 99 mean a whole group of systems.
    enum ePlatformSO {
        OsAllWindowsBased = 0,
        OsWin31 = 1,
        OsWin95 = 2,
        OsWin98 = 3,
        OsWinMe = 4,
        OsDosBased = 99,
        OsWinNT = 100,
        OsWin2000 = 101,
        OsWinXP = 102,
        OsWin2003 = 103,
        OsWinVista = 104,
        OsWin7 = 105,
        OsWin8 = 106,
        OsWin81 = 107,
        OsWin10 = 108,
        OsNTBased = 199,
        OsWinCE = 200,
        OsWinCENET = 201,
        OsWinCE5 = 202,
        OsWinCE6 = 203,
        OsCEBased = 299,
        OsMacOS9_0 = 300,
        OsMacOS10_0 = 301,
        OsMacOS10_1 = 302,
        OsMacOS10_2 = 303,
        OsMacOS10_3 = 304,
        OsMacOS10_4 = 305,
        OsMacOS10_5 = 306,
        OsMacOS10_6 = 307,
        OsMacOS10_7 = 308,
        OsMacOS10_8 = 309,
        OsMacOS10_9 = 310,
        OsMacOS10_10 = 311,
        OsMacOS10_11 = 312,
        OsMacOS10_12 = 313,
        OsAllMacBased = 398,
        OsMacBased = 399,
        OsEmbeddedLinux = 400,
        OsAIX = 500,
        OsBSD4 = 501,
        OsUNIXWARE = 502,
        OsBSDI = 503,
        OsCYGWIN = 504,
        OsDGUX = 505,
        OsDYNIX = 506,
        OsFREEBSD = 507,
        OsHPUX = 508,
        OsHURD = 509,
        OsIRIX = 510,
        OsLINUX = 511,
        OsLYNX = 512,
        OsNETBSD = 513,
        OsOS2 = 514,
        OsOPENBSD = 515,
        OsOS2EMX = 516,
        OsOSF = 517,
        OsQNX6 = 518,
        OsQNX = 519,
        OsRELIANT = 520,
        OsSCO = 521,
        OsSOLARIS = 522,
        OsULTRIX = 523,
        OsUNIX = 524,
        OsX11Based = 599,
        OsMacIOS = 600,
        OsMacIOS_4_3 = 601,
        OsMacIOS_5_0 = 602,
        OsMacIOS_5_1 = 603,
        OsMacIOS_6_0 = 604,
        OsMacIOS_6_1 = 605,
        OsMacIOS_7_0 = 606,
        OsMacIOS_7_1 = 607,
        OsMacIOS_8_0 = 608,
        OsMacIOS_8_1 = 609,
        OsMacIOS_8_2 = 610,
        OsMacIOS_8_3 = 611,
        OsMacIOS_8_4 = 612,
        OsMacIOS_9_0 = 613,
        OsMacIOS_9_1 = 614,
        OsMacIOS_9_2 = 615,
        OsMacIOS_9_3 = 616,
        OsMacIOS_10_0 = 617,
        OsMacIOSBased = 699,
        OsUnknow = -1
    };
    Q_ENUM(ePlatformSO)

    static constexpr char VersionKorlan[] = "23.1.3.16018";            // the version that scripts and servers get
    static QString GetVersiones();           // for users: VersionKorlan and the project's version

    VSysInfo() = default;
    VSysInfo(VSysInfo const &otro);
    VSysInfo &operator=(VSysInfo const &otro);
    using VCObjeto::operator=;

    void InitBasica();                       // all but the network interfaces
    void Init();
    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    ePlatform GetSystemPlatform() const { return PlatformX11; }
    ePlatformSO GetSystemSO() const { return OsLINUX; }
    ePlatformSO GetMacPlatform() const { return OsUnknow; }
    ePlatformSO GetWindowsPlatform() const { return OsUnknow; }
    ePlatformSO GetX11Platform() const { return OsLINUX; }

    static QString GetPlatformString(ePlatform ePlataforma);
    static int GetNumeroGruposPlatform(ePlatform ePlataforma);
    static QString GetPlatformGroupString(ePlatform ePlataforma, int nGrupo);
    static void GetSOSPlatform(ePlatform ePlataforma, int nGrupo, QList<ePlatformSO> &sistemas, bool bConGenerico);
    static ePlatformSO GetPlatformSOGenerico(ePlatform ePlataforma, int nGrupo);
    static QString GetSOString(ePlatformSO eSO);
    static QString GetSOStringSelection(ePlatformSO eSO);
    static void GetMimeSourceIcos(ePlatform ePlataforma, QString &szSenda);
    static bool PerteneceA(ePlatformSO eGenerico, ePlatformSO eSO);

    // Splits a version number into its parts, of which only the low 8 bits are kept.
    // Missing parts are 0. Pointers may be null.
    static void GetNumeracionVersionKorlan(QString const &szVersion, unsigned char *pnMayor, unsigned char *pnMenor,
                                           unsigned char *pnRevision, unsigned char *pnBuild);
    quint32 GetKorlanVersionPos(unsigned char nPos) const;
    quint32 GetQtVersionPos(unsigned char nPos) const;
    static bool TienePantallaTactil();       // determined once, then cached
    static bool TienePantallaTactilImplementacion();

    int m_nEndian = LittleEndian;
    int m_nPlatform = PlatformUnknow;
    int m_nSO = OsUnknow;
    QString m_szVersionQt;
    QString m_szVersionKorlan;
    qint64 m_nMemoria = 0;                   // bytes; -1 if unknown
    qint8 m_nBits = 0;
    QList<QNetworkInterface> m_interfaces;   // empty until loadNetworkInterfaces
    QString m_szCPU;
    QString m_szIdioma;                      // QLocale::name(); empty from older clients

public slots:
    QString getKorlanVersion() const { return m_szVersionKorlan; }
    uchar getKorlanMajorVersion() const { return uchar(GetKorlanVersionPos(0)); }
    uchar getKorlanMinorVersion() const { return uchar(GetKorlanVersionPos(1)); }
    uchar getKorlanRevision() const { return uchar(GetKorlanVersionPos(2)); }
    uint getKorlanBuild() const { return GetKorlanVersionPos(3); }
    QString getQtVersion() const { return m_szVersionQt; }
    uchar getQtMajorVersion() const { return uchar(GetQtVersionPos(0)); }
    uchar getQtMinorVersion() const { return uchar(GetQtVersionPos(1)); }
    uchar getQtRevision() const { return uchar(GetQtVersionPos(2)); }
    int getByteOrder() const { return m_nEndian; }
    uchar getPlatformBits() const { return uchar(m_nBits); }
    VSysInfo::ePlatform getPlatform() const { return ePlatform(m_nPlatform); }
    VSysInfo::ePlatformSO getOs() const { return ePlatformSO(m_nSO); }
    QString getOsString() const { return GetSOString(getOs()); }
    qint64 getTotalMemory() const { return m_nMemoria; }
    qint64 getTotalMemoryMB() const { return m_nMemoria / 1048576; }
    void loadNetworkInterfaces();
    int getNumNetworkInterfaces() const { return m_interfaces.size(); }
    QString getNetworkInterfaceName(int nInterface) const { return m_interfaces.value(nInterface).humanReadableName(); }
    QString getNetworkInterfaceMac(int nInterface) const { return m_interfaces.value(nInterface).hardwareAddress(); }
    bool getNetworkInterfaceIsUp(int nInterface) const;
    QString getCPUArquitecture() const { return m_szCPU; }
    bool hasTouchScreen() const { return TienePantallaTactilImplementacion(); }
};

void registerVSysInfoClass(QScriptEngine *pMotor);
