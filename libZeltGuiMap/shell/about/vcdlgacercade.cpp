/*
 * Builds two modal dialogs that share a coloured header, a column layout and an accept button: one
 * with program and system data, and one with a page of credits. The first collects HTML fragments
 * in m_szTextoAnadido, among them the TLS data of a server session, and turns them into a page
 * when exec() runs. Texts must therefore be added before exec(). The credits dialog is opened from
 * the first one and loads its page from the program's resources.
 */
#include "vcdlgacercade.h"
#include "protocol/sockets/vcsslinfo.h"
#include "script/admin/vsysinfo.h"
#include "services/memoria.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "shell/vcapplication.h"
#include "shell/windows/vcheaderbox.h"
#include <QFile>
#include <QLabel>
#include <QPushButton>
#include <QSslCipher>
#include <QSslConfiguration>
#include <QTextBrowser>
#include <QTextCodec>
#include <QVBoxLayout>

static QString TituloAcercaDe(QString const &szPrograma)
{
    return VCDlgAcercaDe::tr("Acerca de Korlan %1").arg(szPrograma);
}

static VCHeaderBox *CreaBanda(QString const &szPrograma, QWidget *pDialogo)
{
    // Without an application object, or if it gives an invalid colour, the highlight colour of the
    // dialog's palette is used. The dialog's QDialog part must already exist, as it does in the
    // constructors' initializer lists.
    QColor color = GetApplication() ? GetApplication()->GetColorApp(VCApplication::eColorNinguno) : QColor();
    if (!color.isValid())
        color = pDialogo->palette().color(QPalette::Highlight);          // background for a white title
    return new VCHeaderBox(Qt::white, color, TituloAcercaDe(szPrograma), 2.2, QLatin1String(VSysInfo::VersionKorlan), true, pDialogo);
}

static QPushButton *CreaBotonAceptar(QDialog *pDialogo)
{
    auto *pBoton = new QPushButton(VCDlgAcercaDe::tr("Aceptar"));
    // Half as wide again as the hint, so 80 pixels become 120. A fixed width also sets
    // maximumWidth(), from which the about dialog takes the width of its second button.
    pBoton->setFixedWidth(int(pBoton->sizeHint().width() * 1.5));
    pBoton->setDefault(true);
    // Closing a visible dialog rejects it, so exec() returns Rejected here too.
    QObject::connect(pBoton, &QPushButton::clicked, pDialogo, &QWidget::close);
    return pBoton;
}

// Returns the layout for the dialog's contents, below its header.
static QVBoxLayout *CreaColumnaBajoBanda(QDialog *pDialogo, VCHeaderBox *pBanda)
{
    // The outer layout has no margins, so that the header reaches the edges of the dialog. The
    // margins belong to the inner column, which also takes the spare height.
    auto *pExterior = new QVBoxLayout(pDialogo);
    pExterior->setContentsMargins(0, 0, 0, 0);
    pExterior->addWidget(pBanda);
    auto *pColumna = new QVBoxLayout;
    pColumna->setContentsMargins(30, 20, 30, 20);
    pColumna->setSpacing(10);
    pExterior->addLayout(pColumna, 1);
    return pColumna;
}

VCDlgAcercaDe::VCDlgAcercaDe(QString const &szPrograma, QWidget *pParent)
    : QDialog(pParent)
    , m_pHeaderBox(CreaBanda(szPrograma, this))
    , m_pBrowser(new QTextBrowser)
    , m_szPrograma(szPrograma)
{
    setWindowTitle(TituloAcercaDe(szPrograma));
    QVBoxLayout *pColumna = CreaColumnaBajoBanda(this, m_pHeaderBox);
    pColumna->addWidget(m_pBrowser);
    for (QString const &szTexto : {GetCopyrightString(), GetAdvertenciatString()}) {
        auto *pTexto = new QLabel(szTexto);
        pTexto->setWordWrap(true);
        pColumna->addWidget(pTexto);
    }
    pColumna->addSpacing(10);

    QPushButton *pAceptar = CreaBotonAceptar(this);
    auto *pCreditos = new QPushButton(tr("Créditos"));
    pCreditos->setFixedWidth(pAceptar->maximumWidth());
    connect(pCreditos, &QPushButton::clicked, this, &VCDlgAcercaDe::onCreditos);
    auto *pBotones = new QHBoxLayout;
    pBotones->setAlignment(Qt::AlignLeft);
    pBotones->addWidget(pAceptar);
    pBotones->addWidget(pCreditos);
    pColumna->addLayout(pBotones);
    // Without this the text browser, first in the focus order, could take the keys.
    pAceptar->setFocus();
    resize(sizeHint().width() * 3 / 2, sizeHint().height());
}

QString VCDlgAcercaDe::GetCopyrightString()
{
    // The last four characters of __DATE__ are the year in which this code was compiled.
    return tr("<font color='#808080'>© Korlan %1. Todos los derechos reservados. Korlan es una marca de su titular.</font>")
        .arg(QString::fromLatin1(__DATE__).right(4));
}

QString VCDlgAcercaDe::GetAdvertenciatString()
{
    return tr("Advertencia: este programa está protegido por las leyes de propiedad intelectual. No puede copiarse ni "
              "distribuirse, en todo o en parte, fuera de lo que permite su licencia.");
}

void VCDlgAcercaDe::AddTexto(QString const &szTexto)
{
    // The text is added as HTML without escaping, so callers must escape what comes from outside.
    // Each text ends its own line.
    m_szTextoAnadido += QLatin1Char(' ') + szTexto + QLatin1String("<br/>");
}

QString VCDlgAcercaDe::GetSystemInfoString()
{
    tagMEMINFO memoria;
    // If this fails, memoria is not read and both memory figures show as 0.
    const bool bMemoria = GetMemInfo(memoria);
    VSysInfo sistema;
    sistema.Init();
    // All values go into one arg() call, which replaces the markers in a single pass: a "%1"
    // inside an added text stays as it is. The shift by 20 bits divides by 1,048,576, so
    // 8,589,934,592 becomes 8192.
    return tr("<body bgcolor=#EFEFEF><font color='#606060'> Información del sistema:<br> Versión de Korlan: <b>%1</b><br>"
              " Versión de Qt: <b>%2</b><br> Sistema operativo: <b>%3</b><br> Arquitectura Korlan: <b>%4 bits</b><br>"
              " Memoria total del sistema: <b>%5 Mb</b><br> Porcentaje memoria ocupada: <b>%6%</b><br>%7</font></body>")
        .arg(VSysInfo::GetVersiones(), sistema.m_szVersionQt, sistema.getOsString(), QString::number(sistema.m_nBits),
             QString::number(bMemoria ? memoria.nTotal >> 20 : 0), QString::number(bMemoria ? CalculaPorcentajeMemoriaOcupada(memoria) : 0),
             m_szTextoAnadido);
}

// --- TLS. Names come from the server, so they are escaped --------------------------------------------------------------

static QString HuellaDe(QSslCertificate const &certificado, QCryptographicHash::Algorithm eAlgoritmo)
{
    return VCSslInfo::fingerPrintify(certificado.digest(eAlgoritmo));
}

static QString NombreEnCertificado(QSslCertificate const &certificado, bool bEmisor)
{
    using C = QSslCertificate;
    // The order of this table is the order in the result. A part that the certificate lacks still
    // appears, with nothing after its sign, and several values are joined: "/C=ES/ST=/L=/O=/OU=A,
    // B/CN=host/emailAddress=".
    static constexpr std::pair<char const *, C::SubjectInfo> aPartes[] = {
        {"C", C::CountryName}, {"ST", C::StateOrProvinceName}, {"L", C::LocalityName}, {"O", C::Organization},
        {"OU", C::OrganizationalUnitName}, {"CN", C::CommonName}, {"emailAddress", C::EmailAddress}};
    QString szNombre;
    for (auto const &parte : aPartes) {
        const QStringList valores = bEmisor ? certificado.issuerInfo(parte.second) : certificado.subjectInfo(parte.second);
        szNombre += QStringLiteral("/%1=%2").arg(QLatin1String(parte.first), valores.join(QLatin1String(", ")));
    }
    return szNombre.toHtmlEscaped();
}

static QString TextoCertificado(QSslCertificate const &certificado)
{
    // Each line has an arg() call of its own, so a percent sign in a name cannot be taken for the
    // marker of a later value.
    return VCDlgAcercaDe::tr("Huella digital (SHA1): %1<br/>").arg(HuellaDe(certificado, QCryptographicHash::Sha1))
        + VCDlgAcercaDe::tr("Fecha de vigencia: %1<br/>").arg(QLocale().toString(certificado.effectiveDate(), QLocale::ShortFormat))
        + VCDlgAcercaDe::tr("Fecha de caducidad: %1<br/>").arg(QLocale().toString(certificado.expiryDate(), QLocale::ShortFormat))
        + VCDlgAcercaDe::tr("Emisor: %1<br/>").arg(NombreEnCertificado(certificado, true))
        + VCDlgAcercaDe::tr("Sujeto: %1<br/>").arg(NombreEnCertificado(certificado, false))
        + VCDlgAcercaDe::tr("Huella digital (MD5): %1<br/>").arg(HuellaDe(certificado, QCryptographicHash::Md5))
        + VCDlgAcercaDe::tr("Huella digital (SHA256): %1<br/>").arg(HuellaDe(certificado, QCryptographicHash::Sha256))
        + VCDlgAcercaDe::tr("Version: %1<br/>").arg(QString::fromLatin1(certificado.version()).toHtmlEscaped());
}

void VCDlgAcercaDe::AddTextoSslInfo(QString const &szServidor)
{
    VCSslInfo const *pInfo = GetGestorEnganchesClient()->GetSslInfo(szServidor);
    QSslConfiguration const *pConfiguracion = pInfo ? pInfo->GetConfiguracion() : nullptr;
    if (!pConfiguracion)
        return;
    const QSslCipher cifra = pConfiguracion->sessionCipher();
    const QList<QSslCertificate> cadena = pConfiguracion->peerCertificateChain();
    QString szTexto = tr("Encriptación: %1<br/>Protocolo: %2<br/>Bits soportados: %3<br/>Bits usados: %4<br/>")
                          .arg(cifra.name(), cifra.protocolString()).arg(cifra.supportedBits()).arg(cifra.usedBits());
    // The warning comes before the certificates and names the first one in the chain, which is the
    // server's own. With an empty chain the fingerprint stays blank, but the errors are still
    // listed.
    if (const QStringList errores = pInfo->sslErrors(); !errores.isEmpty()) {
        szTexto += tr("La cadena de certificados del host con la huella digital SHA1 %1 puede no ser de plena confianza:")
                       .arg(cadena.isEmpty() ? QString() : HuellaDe(cadena.first(), QCryptographicHash::Sha1));
        szTexto += QLatin1String("<ul>");
        for (QString const &szError : errores)
            szTexto += QLatin1String("<li>") + szError.toHtmlEscaped() + QLatin1String("</li>");
        szTexto += QLatin1String("</ul>");
    }
    szTexto += tr("Parámetros TLS/SSL:<br/>");
    for (QSslCertificate const &certificado : cadena)
        szTexto += TextoCertificado(certificado);
    // arg() replaces the marker with the lowest number, whatever that is, so %7 works with a
    // single value.
    AddTexto(tr("Certificado TLS/SSL:<br/><b>%7</b>").arg(szTexto));
}

int VCDlgAcercaDe::exec()
{
    // The page is made here and not in the constructor, so it has the texts added so far and the
    // memory use of this moment.
    m_pBrowser->setHtml(GetSystemInfoString());
    return QDialog::exec();
}

void VCDlgAcercaDe::onCreditos()
{
    // The dialog can live on the stack because exec() returns only when it has closed.
    VCDlgCreditos(m_szPrograma, this).exec();
}

// --- Credits -----------------------------------------------------------------------------------------------------------

VCDlgCreditos::VCDlgCreditos(QString const &szPrograma, QWidget *pParent)
    : QDialog(pParent)
    , m_pHeaderBox(CreaBanda(szPrograma, this))
    , m_pBrowser(new QTextBrowser)
{
    setWindowTitle(tr("Créditos de %1").arg(szPrograma));
    // Links open in the system's browser; otherwise the widget would try to load them in place of
    // the credits.
    m_pBrowser->setOpenExternalLinks(true);
    QVBoxLayout *pColumna = CreaColumnaBajoBanda(this, m_pHeaderBox);
    pColumna->addWidget(m_pBrowser);
    pColumna->addWidget(CreaBotonAceptar(this));
    resize(sizeHint().width() * 5 / 3, sizeHint().height() * 5 / 4);
    // Sits 20 pixels right of and below its parent, which must not be null.
    move(pParent->pos() + QPoint(20, 20));
}

int VCDlgCreditos::exec()
{
    QFile fichero(QStringLiteral(":/Resources/creditos.htm"));
    // If the page cannot be opened, the dialog still appears, with an empty browser.
    if (fichero.open(QIODevice::ReadOnly)) {
        const QByteArray baPagina = fichero.readAll();
        // The encoding is the one that the page itself declares, or ISO 8859-1 if none is found,
        // so the codec is not null.
        m_pBrowser->setHtml(Qt::codecForHtml(baPagina)->toUnicode(baPagina));
    }
    return QDialog::exec();
}
