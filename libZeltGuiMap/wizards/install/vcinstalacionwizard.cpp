/*
 * Builds the installation wizard and supplies a default run that only imitates progress. The
 * constructor that takes a VCInstalacionInfo also creates the pages; after the other one,
 * CreatePages() must be called before GetPathDosDir() or RunInstalacion(), because both use page
 * pointers that are null until then.
 */
#include "vcinstalacionwizard.h"
#include "boxes/packages/vcinstalacioninfo.h"
#include "browse/disk/vceditbrowserdosdir.h"
#include "lecturadibujo.h"
#include "vcinstalacionpages.h"
#include <QProgressBar>
#include <QThread>

VCInstalacionWizard::VCInstalacionWizard(QString const &szServidor, QString const &szEnganche, QWidget *pParent)
    : VCComplexWizard(pParent, QString(), QString()), m_szServidor(szServidor), m_szEnganche(szEnganche)
{
}

VCInstalacionWizard::VCInstalacionWizard(QString const &szServidor, QString const &szEnganche, VCInstalacionInfo const *pInfo,
                                         QWidget *pParent)
    : VCInstalacionWizard(szServidor, szEnganche, pParent)
{
    m_pInfo = pInfo;
    // The pictures are loaded before CreatePages(), so the page constructors already find them in
    // the wizard.
    m_pixCabecera = QPixmap::fromImage(LeeFicheroDibujo(pInfo->GetLogo()));
    m_pixLateral = QPixmap::fromImage(LeeFicheroDibujo(pInfo->GetBanner()));
    CreatePages();
    setWindowTitle(tr("Instalación de %1").arg(pInfo->GetNombre()));
    // Takes the larger value in each direction: a hint of 450 x 400 gives 500 x 400.
    resize(sizeHint().expandedTo({500, 360}));
}

void VCInstalacionWizard::CreatePages()
{
    m_pPaginaInicio = new VCInstalacionInicioPage(this);
    m_pPaginaInstancias = new VCInstalacionInstanciasPage(this);
    m_pPaginaRun = new VCInstalacionRunPage(this);
    m_pPaginaFin = new VCInstalacionFinPage(this);
    m_pPaginaPermisosFin = new VCInstalacionPermisosFinPage(this);
    setFirstPage(m_pPaginaInicio);
}

QString const &VCInstalacionWizard::GetPathDosDir() const
{
    return m_pPaginaInstancias->m_pBrowserDir->GetPathDosDir();
}

bool VCInstalacionWizard::RunInstalacion()
{
    // Waits 100 times 100 ms, about ten seconds. The tasks run from "Paso 1" at 0 to "Paso 11" at
    // 100.
    for (int n = 0; n <= 100; n++) {
        if (n > 0)
            QThread::msleep(100);
        if (n % 10 == 0)
            m_pPaginaRun->addTarea(tr("Paso %1").arg(n / 10 + 1));
        m_pPaginaRun->m_pProgressBar->setValue(n);
        m_pPaginaRun->UpdateInterfaz();
    }
    return true;
}
