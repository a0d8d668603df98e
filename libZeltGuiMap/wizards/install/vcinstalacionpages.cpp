/*
 * Builds the pages of the installation wizard: a welcome, the choice of a data folder, the
 * installation itself, and one of two final pages. Each page that has a successor names it in
 * nextPage() and sets the wizard's buttons when it is shown, undoing what the page before has set.
 * The installation starts without a click once its page is shown, and goes on to a final page if
 * it succeeds. The pages share two layouts, one with a header above the content and one with a
 * picture beside a text.
 */
#include "vcinstalacionpages.h"
#include "boxes/files/vccarpetacompartida.h"
#include "boxes/packages/vcinstalacioninfo.h"
#include "browse/disk/vceditbrowserdosdir.h"
#include "shell/itemviews/vclistboxcheck.h"
#include "vcinstalacionwizard.h"
#include <QBoxLayout>
#include <QCoreApplication>
#include <QLabel>
#include <QProgressBar>
#include <QPushButton>
#include <QTextBrowser>

// Plain text, because texts from a package may contain tags.
static QLabel *NuevoRotuloDeInstalacion(QString const &szTexto)
{
    auto *pRotulo = new QLabel(szTexto);
    pRotulo->setTextFormat(Qt::PlainText);
    pRotulo->setWordWrap(true);
    return pRotulo;
}

// Reduces a large picture, so that the wizard fits on the screen.
static QLabel *NuevaImagenDeInstalacion(QPixmap const &imagen, QSize const &maximo)
{
    auto *pImagen = new QLabel;
    // boundedTo() takes the smaller value in each direction, so the sizes are equal if the picture
    // exceeds neither limit. A picture of 480 x 96 with a limit of 240 x 96 is reduced to 240 x
    // 48. Smaller pictures are not enlarged, and an empty one is not scaled.
    const bool bCabe = imagen.size().boundedTo(maximo) == imagen.size();
    pImagen->setPixmap(bCabe ? imagen : imagen.scaled(maximo, Qt::KeepAspectRatio, Qt::SmoothTransformation));
    return pImagen;
}

VCInstalacionWizardPage::VCInstalacionWizardPage(VCInstalacionWizard *pWizard) : VCWizardPage(pWizard), m_pWizard(pWizard)
{
}

// Constructors of the pages call this for their texts, so the wizard must have set m_pInfo before
// it creates them.
QString VCInstalacionWizardPage::GetNombre() const
{
    return m_pWizard->m_pInfo->GetNombre();
}

QWidget *VCInstalacionWizardPage::CreateHeader(QString const &szTitulo, QString const &szSubtitulo)
{
    auto *pCabecera = new QFrame;
    pCabecera->setFrameStyle(QFrame::Box | QFrame::Sunken);
    pCabecera->setBackgroundRole(QPalette::Base);
    // Without this the frame would not paint the background chosen above.
    pCabecera->setAutoFillBackground(true);
    QLabel *pTitulo = NuevoRotuloDeInstalacion(szTitulo);
    QFont negrita = pTitulo->font();
    negrita.setBold(true);
    pTitulo->setFont(negrita);
    auto *pTextos = new QVBoxLayout;
    pTextos->addWidget(pTitulo);
    pTextos->addWidget(NuevoRotuloDeInstalacion(szSubtitulo));
    pTextos->addStretch();
    auto *pLayout = new QHBoxLayout(pCabecera);
    pLayout->addLayout(pTextos, 100);
    pLayout->addWidget(NuevaImagenDeInstalacion(m_pWizard->m_pixCabecera, {240, 96}));
    return pCabecera;
}

// Returns the inner layout, to which the page adds its own widgets. The outer layout has no
// margins, so that the header reaches the edges, while the inner one brings them back for the
// content. A widget can have just one layout, so a page calls either this or CreaJuntoAImagen(),
// and does so once.
QBoxLayout *VCInstalacionWizardPage::CreaBajoCabecera(QString const &szTitulo, QString const &szSubtitulo)
{
    auto *pResto = new QVBoxLayout, *pLayout = new QVBoxLayout(this);
    pResto->setSpacing(8);
    pResto->setContentsMargins(8, 8, 8, 8);
    pLayout->setSpacing(0);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(CreateHeader(szTitulo, szSubtitulo));
    pLayout->addLayout(pResto, 100);
    return pResto;
}

// The text is read as HTML, so the caller must escape the names in it. Widgets added to the
// returned layout appear below the text.
QBoxLayout *VCInstalacionWizardPage::CreaJuntoAImagen(QTextBrowser *pTexto, QString const &szHtml)
{
    pTexto->setHtml(szHtml);
    auto *pResto = new QVBoxLayout;
    pResto->addWidget(pTexto);
    auto *pLayout = new QHBoxLayout(this);
    pLayout->setSpacing(0);
    pLayout->setContentsMargins(0, 0, 0, 0);
    // Aligned to the top, so that the picture isn't centred when the page is taller.
    pLayout->addWidget(NuevaImagenDeInstalacion(m_pWizard->m_pixLateral, {320, 560}), 0, Qt::AlignTop);
    pLayout->addLayout(pResto, 1);
    return pResto;
}

// --- Welcome -------------------------------------------------------------------------------------------------------------

VCInstalacionInicioPage::VCInstalacionInicioPage(VCInstalacionWizard *pWizard) : VCInstalacionWizardPage(pWizard), m_pTexto(new QTextBrowser)
{
    CreaJuntoAImagen(m_pTexto, GetTextoPage());
}

// arg() replaces both places of %1 with the escaped name, so that "A & B" appears as written and
// tags in a name have no effect. HTML collapses the tabs at the line ends, but they are part of
// the source text that tr() looks up, and a changed text would no longer match its translation.
QString VCInstalacionInicioPage::GetTextoPage() const
{
    return tr("<h1 style='margin:10px'>Bienvenido al asistente de instalación de %1</h1> \t\t\t\t"
              "<p style='margin:10px'>Este asistente instalará %1 en su servidor Korlan Haldur.<br><br> \t\t\t\t"
              "Presione siguiente para continuar.</p>").arg(GetNombre().toHtmlEscaped());
}

VCWizardPage *VCInstalacionInicioPage::nextPage() { return m_pWizard->m_pPaginaInstancias; }
// The next page renames the button to install, so the usual text has to be restored when the user
// comes back.
void VCInstalacionInicioPage::onActivatedPage() { m_pWizard->SetDefaultTextoBotonNext(); }

// --- The data folder -----------------------------------------------------------------------------------------------------

VCInstalacionInstanciasPage::VCInstalacionInstanciasPage(VCInstalacionWizard *pWizard)
    : VCInstalacionWizardPage(pWizard), m_pBrowserDir(new VCEditBrowserDosDir(this, true))
{
    // Also offers ordinary shared folders, because the server doesn't share any for instances.
    m_pBrowserDir->SetInfo(pWizard->m_szServidor, pWizard->m_szEnganche,
                           VCCarpetaCompartida::eFiltroInstancias | VCCarpetaCompartida::eFiltroNormales);
    QBoxLayout *pLayout = CreaBajoCabecera(tr("Elegir lugar de instalación"), tr("Elija el directorio para instalar %1").arg(GetNombre()));
    // Left empty here, because onActivatedPage() chooses the text.
    pLayout->addWidget(m_pRotulo = NuevoRotuloDeInstalacion(QString()));
    pLayout->addWidget(m_pBrowserDir);
    pLayout->addStretch();
    // Lets the wizard ask isComplete() again while the user edits the path.
    connect(m_pBrowserDir, &VCEditBrowserDosDir::textEdited, this, &VCWizardPage::completeStateChanged);
}

VCWizardPage *VCInstalacionInstanciasPage::nextPage() { return m_pWizard->m_pPaginaRun; }
// A folder is required if the package needs one; otherwise the page is complete from the start.
bool VCInstalacionInstanciasPage::isComplete() { return !m_pWizard->NecesitaDirectorioDeDatos() || !m_pBrowserDir->GetPathDosDir().isEmpty(); }

// Asks about the folder on every visit and adapts the page. If none is needed, the page still
// appears, as the last stop before the installation.
void VCInstalacionInstanciasPage::onActivatedPage()
{
    const bool bNecesario = m_pWizard->NecesitaDirectorioDeDatos();
    m_pRotulo->setText((bNecesario ? tr("Seleccione el directorio de datos para %1.")
                                   : tr("%1 no necesita ningún directorio de datos: ya se puede instalar.")).arg(GetNombre()));
    m_pBrowserDir->setVisible(bNecesario);
    m_pWizard->SetTextoBotonNext(tr("&Instalar"));
}

// --- The installation ----------------------------------------------------------------------------------------------------

VCInstalacionRunPage::VCInstalacionRunPage(VCInstalacionWizard *pWizard)
    : VCInstalacionWizardPage(pWizard), m_pProgressBar(new QProgressBar), m_pListaTareas(new QListWidget), m_pEstado(new QLabel(tr("Instalando")))
{
    m_pListaTareas->setWordWrap(true);
    QBoxLayout *pLayout = CreaBajoCabecera(tr("Instalando"), tr("Por favor espere mientras %1 se instala").arg(GetNombre()));
    pLayout->addWidget(m_pEstado);
    pLayout->addWidget(m_pProgressBar);
    pLayout->addWidget(m_pListaTareas, 1);
}

// The answer depends on what the installation has created, so it is of use only after
// RunInstalacion() has finished. The page of permissions is shown if there are new instances.
VCWizardPage *VCInstalacionRunPage::nextPage()
{
    if (m_pWizard->HayInstanciasCreadas())
        return m_pWizard->m_pPaginaPermisosFin;
    return m_pWizard->m_pPaginaFin;
}

void VCInstalacionRunPage::onActivatedPage()
{
    m_pWizard->SetDefaultTextoBotonNext();
    // The installation starts by itself, so the user is offered neither a way back nor a way on
    // while it runs.
    m_pWizard->SetVisibleBotonBack(false);
    m_pWizard->SetVisibleBotonNext(false);
}

// Runs the whole installation within this call. If it succeeds, the wizard goes on as if the
// hidden button had been clicked. If it fails, the page stays open and its list of tasks can still
// be read.
void VCInstalacionRunPage::onPostActivatedPage()
{
    if (m_pWizard->RunInstalacion())
        return m_pWizard->nextButtonClicked();
    m_pEstado->setText(QStringLiteral("<b>%1</b>").arg(tr("La instalación no se ha completado")));
    m_pWizard->SetTextoBotonCancel(tr("Cerrar"));
    // The button to go on is hidden, so the Enter key should close the wizard.
    m_pWizard->botonCancel->setDefault(true);
}

// Shows a step of the installation. The screen must be refreshed here, because the installation
// keeps the event loop from running.
void VCInstalacionRunPage::addTarea(QString const &szTarea)
{
    m_pListaTareas->addItem(szTarea);
    m_pListaTareas->scrollToBottom();
    UpdateInterfaz();
}

// Mouse and keyboard events are held back until later, so that a click can't start other work in
// the middle of the installation. Timers and other events are still delivered, and their handlers
// can run during this call.
void VCInstalacionRunPage::UpdateInterfaz()
{
    QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
}

// --- The end -------------------------------------------------------------------------------------------------------------

VCInstalacionFinPage::VCInstalacionFinPage(VCInstalacionWizard *pWizard) : VCInstalacionWizardPage(pWizard), m_pTexto(new QTextBrowser)
{
    // The text is built together with the page, before the installation has run. It is true by the
    // time it is seen, because the page is reached after a success.
    CreaJuntoAImagen(m_pTexto, GetTextoPage());
}

QString VCInstalacionFinPage::GetTextoPage() const
{
    return tr("<h1 style='margin:10px'>Completado el asistente de instalación de %1</h1> \t\t\t  "
              "<p style='margin:10px'>%1 ha sido instalado en su Korlan Haldur. <br><br>\t\t\t\t"
              "Presione finalizar para cerrar el asistente.</p>").arg(GetNombre().toHtmlEscaped());
}

void VCInstalacionFinPage::onActivatedPage()
{
    m_pWizard->SetDefaultTextoBotonNext();
    // Everything is installed by now, so there is nothing left to cancel.
    m_pWizard->SetVisibleBotonCancel(false);
}

VCInstalacionPermisosFinPage::VCInstalacionPermisosFinPage(VCInstalacionWizard *pWizard)
    : VCInstalacionWizardPage(pWizard), m_pTexto(new QTextBrowser), m_pListaGrupos(new VCListBoxCheck)
{
    // The list of groups goes into the returned layout, and so stands under the text and beside
    // the picture.
    QBoxLayout *pLayout = CreaJuntoAImagen(m_pTexto, GetTextoPage());
    pLayout->addWidget(new QLabel(tr("Grupos de usuarios:")));
    pLayout->addWidget(m_pListaGrupos);
}

QString VCInstalacionPermisosFinPage::GetTextoPage() const
{
    return tr("<h1 style='margin:10px'>Completado el asistente de instalación de %1</h1> \t\t\t  "
              "<p style='margin:10px'>%1 ha sido instalado en su Korlan Haldur. <br><br>\t\t\t  "
              "Marque los grupos de usuarios a los que desea dar permiso para ejecutar la aplicacion.<br><br>\t\t\t\t"
              "Presione finalizar para cerrar el asistente.</p>").arg(GetNombre().toHtmlEscaped());
}

void VCInstalacionPermisosFinPage::onActivatedPage()
{
    // Must come first, since the test below counts the groups that are in the list by then.
    m_pWizard->populateListBoxGruposUsuarios();
    // A single group is ticked in advance, as there is nothing to choose between. With several
    // groups the choice is left to the user, and an empty list has no item 0 to tick.
    if (m_pListaGrupos->count() == 1)
        m_pListaGrupos->item(0)->setCheckState(Qt::Checked);
    m_pWizard->SetDefaultTextoBotonNext();
    m_pWizard->SetVisibleBotonCancel(false);
}
