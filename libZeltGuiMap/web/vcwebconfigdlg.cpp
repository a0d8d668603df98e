/*
 * Builds three pages of widgets, fills them from the stored settings, and writes them back when
 * the user accepts. The constructor creates the widgets before LoadInfoFromSettings() uses them,
 * and cancelling stores nothing from them. The fonts and switches come from the tables aFuentesWeb
 * and aInterruptoresWeb, whose index also selects the widget in m_aFuentes and m_aInterruptores.
 * accept() stores first and then makes the views, the network manager and the cookie jar load
 * their settings again.
 */
#include "vcwebconfigdlg.h"
#include "ajustesmotor.h"
#include "shell/browsers/vceditbrowserfont.h"
#include "shell/browsers/vfilepatheditbrowser.h"
#include "shell/vcgestorrecursos.h"
#include "vccookiedlg.h"
#include "vcnetworkcookiejar.h"
#include "vcwebnetworkaccessmanager.h"
#include "vcwebsettings.h"
#include "vcwebview.h"
#include <QBoxLayout>
#include <QCheckBox>
#include <QComboBox>
#include <QGroupBox>
#include <QLabel>
#include <QPushButton>
#include <QTabWidget>

static VCNetworkCookieJar *JarDelNavegador()
{
    return VCWebView::GetNetworkAccessManager()->GetCookieJar();
}

VCWebConfigDlg::VCWebConfigDlg(QUrl const &urlActual, QWidget *pParent) : QDialog(pParent)
{
    setWindowTitle(tr("Configuración del navegador web"));
    setWindowIcon(QIcon(GetGestorRecursos()->GetPathResource(QStringLiteral("tc_visorhtml"), 0)));
    // The widgets are created without a parent. The layouts hand them over to their page and
    // finally to this dialog, which deletes them.
    auto *pPaginas = new QTabWidget;
    pPaginas->addTab(CreaPaginaGeneral(urlActual), tr("General"));
    pPaginas->addTab(CreaPaginaApariencia(), tr("Apariencia"));
    pPaginas->addTab(CreaPaginaPrivacidad(), tr("Privacidad"));

    auto *pAceptar = new QPushButton(tr("Aceptar"));
    auto *pCancelar = new QPushButton(tr("Cancelar"));
    connect(pAceptar, &QPushButton::clicked, this, &QDialog::accept);
    connect(pCancelar, &QPushButton::clicked, this, &QDialog::reject);
    auto *pBotones = new QHBoxLayout;
    pBotones->addStretch();
    pBotones->addWidget(pAceptar);
    pBotones->addWidget(pCancelar);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(pPaginas);
    pLayout->addLayout(pBotones);
    // Return in a text field then presses Aceptar, and not another button of the pages.
    pAceptar->setDefault(true);
    LoadInfoFromSettings();
}

QWidget *VCWebConfigDlg::CreaPaginaGeneral(QUrl const &urlActual)
{
    m_pHome = new QLineEdit;
    m_pCarpetaDescargas = new VFilePathEditBrowser(nullptr, false, true);
    auto *pActual = new QPushButton(tr("Usar página actual"));
    // The lambda copies urlActual, because the reference may be gone when the button is clicked.
    // toDisplayString() leaves out a password in the address.
    connect(pActual, &QPushButton::clicked, this, [this, urlActual] { m_pHome->setText(urlActual.toDisplayString()); });

    auto *pPagina = new QWidget;
    auto *pLayout = new QVBoxLayout(pPagina);
    pLayout->addWidget(new QLabel(tr("Página de inicio")));
    pLayout->addWidget(m_pHome);
    pLayout->addWidget(pActual, 0, Qt::AlignLeft);
    pLayout->addSpacing(8);
    pLayout->addWidget(new QLabel(tr("Carpeta para descargas")));
    pLayout->addWidget(m_pCarpetaDescargas);
    pLayout->addStretch(100);
    return pPagina;
}

QWidget *VCWebConfigDlg::CreaPaginaApariencia()
{
    auto *pPagina = new QWidget;
    auto *pLayout = new QVBoxLayout(pPagina);
    // A new row in aFuentesWeb is enough to show, load and store another font, since the other
    // loops take their number from m_aFuentes.
    for (VCFuenteWeb const &fila : aFuentesWeb) {
        m_aFuentes.append(new VCEditBrowserFont);
        pLayout->addWidget(new QLabel(tr(fila.pszTexto)));
        pLayout->addWidget(m_aFuentes.last());
    }
    pLayout->addStretch(100);
    return pPagina;
}

QWidget *VCWebConfigDlg::CreaPaginaPrivacidad()
{
    auto *pAtributos = new QGroupBox(tr("Atributos"));
    auto *pCasillas = new QVBoxLayout(pAtributos);
    for (VCInterruptorWeb const &fila : aInterruptoresWeb) {
        m_aInterruptores.append(new QCheckBox(tr(fila.pszTexto)));
        pCasillas->addWidget(m_aInterruptores.last());
    }
    auto *pPagina = new QWidget;
    auto *pLayout = new QVBoxLayout(pPagina);
    pLayout->addWidget(pAtributos);
    pLayout->addWidget(CreaGrupoCookies());
    pLayout->addStretch(100);
    return pPagina;
}

QWidget *VCWebConfigDlg::CreaGrupoCookies()
{
    m_pAceptarCookies = new QComboBox;
    m_pAceptarCookies->addItems(VCNetworkCookieJar::getDescripcionesAcceptPolicy());
    m_pGuardarCookies = new QComboBox;
    m_pGuardarCookies->addItems(VCNetworkCookieJar::getDescripcionesKeepPolicy());
    auto *pExcepciones = new QPushButton(tr("Excepciones..."));
    auto *pCookies = new QPushButton(tr("Cookies..."));
    connect(pExcepciones, &QPushButton::clicked, this, [this] { VCCookieExceptionsDlg(JarDelNavegador(), this).exec(); });
    connect(pCookies, &QPushButton::clicked, this, [this] { VCCookieDlg(JarDelNavegador(), this).exec(); });

    auto *pGrupo = new QGroupBox(tr("Cookies"));
    auto *pLayout = new QGridLayout(pGrupo);
    pLayout->addWidget(new QLabel(tr("Acepta cookies:")), 0, 0);
    pLayout->addWidget(m_pAceptarCookies, 0, 1);
    pLayout->addWidget(pExcepciones, 0, 2);
    pLayout->addWidget(new QLabel(tr("Guardar hasta:")), 1, 0);
    pLayout->addWidget(m_pGuardarCookies, 1, 1);
    pLayout->addWidget(pCookies, 1, 2);
    return pGrupo;
}

// A font or switch that was never stored is shown as the engine has it now, so the engine's value
// is passed as the default of the lookup.
void VCWebConfigDlg::LoadInfoFromSettings()
{
    m_pHome->setText(VCWebView::GetUrlHomeGuardada().toString());
    m_pCarpetaDescargas->setText(VCWebSettings("downloadmanager").value(QStringLiteral("downloadDirectory")).toString());

    QWebEngineSettings const *pMotor = QWebEngineSettings::defaultSettings();
    const VCWebSettings motor("websettings");
    for (int n = 0; n < m_aFuentes.size(); n++) {
        const QFont delMotor(pMotor->fontFamily(aFuentesWeb[n].eFamilia), pMotor->fontSize(aFuentesWeb[n].eSize));
        m_aFuentes[n]->setFont(motor.value(aFuentesWeb[n].pszClave, delMotor).value<QFont>());
    }
    for (int n = 0; n < m_aInterruptores.size(); n++) {
        VCInterruptorWeb const &fila = aInterruptoresWeb[n];
        m_aInterruptores[n]->setChecked(motor.value(fila.pszClave, pMotor->testAttribute(fila.eAtributo)).toBool());
    }
    const VCWebSettings cookies("cookies");
    // The enumerator serves as the index, because the texts are in the order of the enumeration:
    // AcceptOnlyFromSitesNavigatedTo is 2 and selects the third text. SaveInfo() converts the
    // index back in the same way, so a new policy needs its text at the same place.
    m_pAceptarCookies->setCurrentIndex(cookies.GetEnum("acceptCookies", VCNetworkCookieJar::AcceptOnlyFromSitesNavigatedTo));
    m_pGuardarCookies->setCurrentIndex(cookies.GetEnum("keepCookiesUntil", VCNetworkCookieJar::KeepUntilExpire));
}

void VCWebConfigDlg::SaveInfo() const
{
    // The home page is stored as the URL that GeneraUrlOk() makes of the text, not as it was
    // typed.
    VCWebSettings("general").setValue(QStringLiteral("home"), VCWebView::GeneraUrlOk(m_pHome->text()).toString());
    VCWebSettings motor("websettings");
    for (int n = 0; n < m_aFuentes.size(); n++)
        motor.setValue(aFuentesWeb[n].pszClave, m_aFuentes[n]->getFont());
    for (int n = 0; n < m_aInterruptores.size(); n++)
        motor.setValue(aInterruptoresWeb[n].pszClave, m_aInterruptores[n]->isChecked());
    VCWebSettings("downloadmanager").setValue(QStringLiteral("downloadDirectory"), m_pCarpetaDescargas->text());
    VCWebSettings cookies("cookies");
    cookies.SetEnum("acceptCookies", VCNetworkCookieJar::AcceptPolicy(m_pAceptarCookies->currentIndex()));
    cookies.SetEnum("keepCookiesUntil", VCNetworkCookieJar::KeepPolicy(m_pGuardarCookies->currentIndex()));
}

// The reloads come after SaveInfo() so that they find the new values. The jar must reload as well,
// because its save() writes its own policies to the same settings and would put the old ones back
// after its next change. A change to KeepUntilExit deletes the cookies at once. QDialog::accept()
// comes last and closes the dialog.
void VCWebConfigDlg::accept()
{
    SaveInfo();
    VCWebView::LoadGlobalSettings();
    VCWebView::GetNetworkAccessManager()->loadSettings();
    JarDelNavegador()->loadSettings();
    QDialog::accept();
}
