/*
 * Lets the user describe the installation package of a solution and choose where to create it.
 * m_info holds the description and the fields are a view of it: Recoge copies the fields to m_info
 * and Muestra copies m_info back. Code that saves or hands over m_info must call Recoge first, or
 * the typed text is missing. The list of data files is the exception, since its buttons change
 * m_info directly. The dialog creates no package itself; it leaves the description and the chosen
 * path to its caller.
 */
#include "vcdlgpaquete.h"
#include "browse/disk/vcdosdirselectdlg.h"
#include "frame/mensajes.h"
#include "shell/browsers/vfilepatheditbrowser.h"
#include <QDialogButtonBox>
#include <QFileDialog>
#include <QFormLayout>
#include <QListWidget>
#include <QPushButton>

static VFilePathEditBrowser *NuevoCampoDeRecurso(QString const &szFiltro)
{
    auto *pCampo = new VFilePathEditBrowser;
    pCampo->setDialogFilter(szFiltro);
    return pCampo;
}

// Returns null if the user cancels.
static QString PideFicheroNuevo(QWidget *pParent, QString const &szFiltro, QString const &szPropuesto)
{
    // An object instead of the static getSaveFileName(), which takes no default suffix. With
    // ventas.kin proposed, a typed clientes becomes clientes.kin.
    QFileDialog dialogo(pParent, QString(), szPropuesto, szFiltro);
    dialogo.setAcceptMode(QFileDialog::AcceptSave);
    dialogo.setDefaultSuffix(QFileInfo(szPropuesto).suffix());
    return dialogo.exec() == QDialog::Accepted ? dialogo.selectedFiles().first() : QString();
}

VCDlgPaquete::VCDlgPaquete(QString const &szSolucion, QString const &szServidor, QString const &szEnganche, QWidget *pParent)
    : QDialog(pParent), m_szSolucion(szSolucion), m_szServidor(szServidor), m_szEnganche(szEnganche), m_pNombre(new QLineEdit(szSolucion))
    , m_pLogo(NuevoCampoDeRecurso(tr("Imágenes (*.png *.jpg *.jpeg *.bmp *.gif)")))
    , m_pBanner(NuevoCampoDeRecurso(tr("Imágenes (*.png *.jpg *.jpeg *.bmp *.gif)")))
    , m_pLicencia(NuevoCampoDeRecurso(tr("Textos (*.txt);;Todos los ficheros (*)"))), m_pDatos(new QListWidget)
{
    setWindowTitle(tr("Paquete de instalación de %1").arg(szSolucion));
    auto *pBotones = new QDialogButtonBox(QDialogButtonBox::Cancel);
    // With ResetRole these buttons emit neither accepted() nor rejected(), so the dialog stays
    // open.
    connect(pBotones->addButton(tr("A&brir descripción..."), QDialogButtonBox::ResetRole), &QPushButton::clicked, this, &VCDlgPaquete::Abre);
    connect(pBotones->addButton(tr("G&uardar descripción..."), QDialogButtonBox::ResetRole), &QPushButton::clicked, this, &VCDlgPaquete::Guarda);
    QPushButton *pGenerar = pBotones->addButton(tr("&Generar..."), QDialogButtonBox::AcceptRole);
    connect(pBotones, &QDialogButtonBox::accepted, this, &QDialog::accept);
    connect(pBotones, &QDialogButtonBox::rejected, this, &QDialog::reject);
    // A name made only of spaces counts as empty, because Recoge trims it.
    connect(m_pNombre, &QLineEdit::textChanged, pGenerar, [pGenerar](QString const &sz) { pGenerar->setEnabled(!sz.trimmed().isEmpty()); });

    auto *pLayout = new QFormLayout(this);
    pLayout->addRow(tr("&Nombre:"), m_pNombre);
    pLayout->addRow(tr("&Logo:"), m_pLogo);
    pLayout->addRow(tr("Bann&er:"), m_pBanner);
    pLayout->addRow(tr("L&icencia:"), m_pLicencia);
    pLayout->addRow(tr("Ficheros de datos:"), CreaDatos());
    pLayout->addRow(pBotones);
    pGenerar->setDefault(true);
    resize(sizeHint().expandedTo({660, 340}));
}

QLayout *VCDlgPaquete::CreaDatos()
{
    auto *pAnadir = new QPushButton(tr("&Añadir...")), *pQuitar = new QPushButton(tr("&Quitar"));
    // Data files are chosen on the server's disk, so without a server there is nothing to choose
    // from.
    pAnadir->setEnabled(!m_szServidor.isEmpty());
    pQuitar->setEnabled(false);
    m_pDatos->setSelectionMode(QAbstractItemView::ExtendedSelection);
    connect(m_pDatos, &QListWidget::itemSelectionChanged, pQuitar, [=] { pQuitar->setEnabled(!m_pDatos->selectedItems().isEmpty()); });
    connect(pAnadir, &QPushButton::clicked, this, &VCDlgPaquete::AddFicherosDeDatos);
    connect(pQuitar, &QPushButton::clicked, this, [this] {
        // selectedItems() returns a list of its own, so items can be deleted while it is walked.
        // The text is read before the item is gone, and deleting the item also takes it out of the
        // widget.
        for (QListWidgetItem *pItem : m_pDatos->selectedItems()) {
            m_info.DeleteDataFile(pItem->text());
            delete pItem;
        }
    });
    auto *pBotones = new QVBoxLayout;
    pBotones->addWidget(pAnadir);
    pBotones->addWidget(pQuitar);
    pBotones->addStretch();
    auto *pLayout = new QHBoxLayout;
    pLayout->addWidget(m_pDatos);
    pLayout->addLayout(pBotones);
    return pLayout;
}

void VCDlgPaquete::Muestra()
{
    m_pNombre->setText(m_info.GetNombre());
    m_pLogo->setText(m_info.GetLogo());
    m_pBanner->setText(m_info.GetBanner());
    m_pLicencia->setText(m_info.GetLicencia());
    // addItems() appends, so the old entries would otherwise stay in the list.
    m_pDatos->clear();
    m_pDatos->addItems(m_info.GetDataFiles());
}

void VCDlgPaquete::Recoge()
{
    // The solution is that of the dialog, even if the description was loaded from a file made for
    // another one.
    m_info.SetSitio(m_szSolucion);
    m_info.SetNombre(m_pNombre->text().trimmed());
    m_info.SetLogo(m_pLogo->text());
    m_info.SetBanner(m_pBanner->text());
    m_info.SetLicencia(m_pLicencia->text());
}

void VCDlgPaquete::Abre()
{
    const QString szPath = QFileDialog::getOpenFileName(this, QString(), m_info.GetPath(), tr("Descripciones de paquete (*.kii)"));
    if (szPath.isEmpty())
        return;
    if (m_info.LoadFile(szPath))
        Muestra();
    else
        Avisa(tr("%1 no es la descripción de un paquete").arg(szPath));
}

void VCDlgPaquete::Guarda()
{
    Recoge();
    const QString szPropuesto = m_info.GetPath().isEmpty() ? m_szSolucion + QLatin1String(".kii") : m_info.GetPath();
    const QString szPath = PideFicheroNuevo(this, tr("Descripciones de paquete (*.kii)"), szPropuesto);
    if (!szPath.isEmpty() && !m_info.SaveFile(szPath))
        Avisa(tr("No se puede escribir %1").arg(szPath));
}

// All data files are installed in one folder, so a new file replaces one with the same name.
void VCDlgPaquete::AddFicherosDeDatos()
{
    VCDosDirSelectDlg dialogo(false, this);
    dialogo.SetInfo(m_szServidor, m_szEnganche, 0xFF, QDir::Dirs | QDir::Files);
    if (dialogo.exec() != QDialog::Accepted)
        return;
    // Keeps what the user has typed, because Muestra rewrites the fields from m_info at the end.
    Recoge();
    for (QString const &szPath : dialogo.EsFicheroSelect() ? QStringList {dialogo.GetPathSelect()} : dialogo.GetFicherosSelect()) {
        // The slash is kept: /datos/clientes.dat gives /clientes.dat, which matches
        // /otros/clientes.dat but not /datos/misclientes.dat.
        const QString szFinal = szPath.mid(szPath.lastIndexOf(QLatin1Char('/')));
        // Walks a copy, as DeleteDataFile changes the list.
        for (QString const &szOtro : QStringList(m_info.GetDataFiles())) {
            if (szOtro.endsWith(szFinal))
                m_info.DeleteDataFile(szOtro);
        }
        m_info.AddDataFile(szPath);
    }
    Muestra();
}

void VCDlgPaquete::accept()
{
    Recoge();
    // If the user cancels here, m_szPaquete is empty and the dialog stays open with its
    // description.
    m_szPaquete = PideFicheroNuevo(this, tr("Paquetes de instalación (*.kin)"), m_szSolucion + QLatin1String(".kin"));
    if (!m_szPaquete.isEmpty())
        QDialog::accept();
}
