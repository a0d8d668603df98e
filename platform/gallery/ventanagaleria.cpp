/*
 * Shows the registered gallery pages one at a time, chosen from a list in a dock, and can save a
 * picture of each. The constructor fills the list and the stack in the same loop, so a row number
 * is also the index of its page, and both the selection signal and GuardaFotos rely on that.
 * Choosing a language only emits idiomaElegido; the texts already built stay as they are.
 */
#include "ventanagaleria.h"
#include "galeria.h"
#include "shell/windows/vcdockwidget.h"
#include <QAction>
#include <QApplication>
#include <QDir>
#include <QListWidget>
#include <QMenuBar>
#include <QStackedWidget>
#include <QTextStream>

VCVentanaGaleria::VCVentanaGaleria() : VCMainWindow("galeria")
{
    setWindowTitle(Texto("Galería de controles"));
    m_pLista = new QListWidget;
    m_pPaginas = new QStackedWidget;
    for (VCPaginaGaleria const *pPagina : VCPaginaGaleria::GetPaginas()) {
        m_pLista->addItem(Texto(pPagina->m_pszTitulo));
        m_pPaginas->addWidget(pPagina->m_crea());
    }
    m_pLista->setMinimumWidth(m_pLista->sizeHintForColumn(0) + 16);
    setCentralWidget(m_pPaginas);
    auto *pDock = new VCDockWidget(Texto("Páginas"), this);
    pDock->setObjectName("paginas");
    pDock->setWidget(m_pLista);
    addDockWidget(Qt::LeftDockWidgetArea, pDock);
    resizeDocks({pDock}, {170}, Qt::Horizontal);
    // Connected before the first row is chosen, so the stack follows that choice too.
    connect(m_pLista, &QListWidget::currentRowChanged, m_pPaginas, &QStackedWidget::setCurrentIndex);
    m_pLista->setCurrentRow(0);

    menuBar()->addMenu(createMenuVer());
    QMenu *pIdiomas = menuBar()->addMenu(Texto("&Idioma"));
    // The lambda may keep the bare pointer, because string literals live as long as the program.
    for (char const *pszIdioma : {"es", "en", "zh_cn"})
        connect(pIdiomas->addAction(QLocale(pszIdioma).nativeLanguageName()), &QAction::triggered, this,
                [this, pszIdioma] { emit idiomaElegido(pszIdioma); });
    resize(1180, 720);
}

bool VCVentanaGaleria::GuardaFotos(QString const &szCarpeta, QString const &szIdioma)
{
    show();
    activateWindow();
    for (int i = 0; i < m_pPaginas->count(); i++) {
        m_pLista->setCurrentRow(i);
        // Lets the page's layout, painting and short timers run before the picture is taken.
        for (int n = 0; n < 5; n++)
            QApplication::processEvents(QEventLoop::AllEvents, 50);
        const QString szNombre = QString("%1_%2_%3%4.png").arg(VCPaginaGaleria::GetPaginas().at(i)->m_nOrden, 2, 10, QChar('0'))
            .arg(VCPaginaGaleria::GetPaginas().at(i)->m_pszTitulo, szIdioma, devicePixelRatioF() > 1 ? "@2x" : "");
        if (!grab().save(QDir(szCarpeta).filePath(szNombre))) {
            QTextStream(stderr) << "galeria: can't write " << QDir(szCarpeta).filePath(szNombre) << '\n';
            return false;
        }
    }
    return true;
}
