// Checks the client in each language: no text may be cut off, overlap another one or be untranslated.
#include "clienteabierto.h"
#include "textosprueba.h"

// Runs the sample application once per language while VigiaDeTextos looks at its texts. Menu
// commands are triggered first, then the entries that open sample views, and the window is
// inspected after each step. Defects are gathered and reported together at the end, so the first
// one doesn't stop the run.
class tst_ClienteIdiomas : public QObject
{
    Q_OBJECT
private slots:
    // The row's tag is also data: losTextosCaben makes the client's locale from it, while the
    // column holds the key for the texts.
    void losTextosCaben_data()
    {
        QTest::addColumn<QString>("idioma");
        QTest::newRow("es_ES") << "es";
        QTest::newRow("en_US") << "en";
        QTest::newRow("zh_CN") << "zh_cn";
    }
    void losTextosCaben()
    {
        QFETCH(QString, idioma);
        ClienteAbierto cliente;
        cliente.m_idioma = QLocale(QTest::currentDataTag());
        QVERIFY(cliente.AbreMuestras());
        const QSet<QString> nombres = NombresDeObjetos();
        VigiaDeTextos vigia(idioma, {"resources", "platform/client"}, nombres);
        const QList<QAction *> menus = cliente.Ventana()->menuBar()->actions();
        for (QAction const *pMenu : menus) {
            vigia.Mira(pMenu->menu());
            for (QAction *pEntrada : pMenu->menu()->actions()) {
                if (pEntrada->menu() || pEntrada->isCheckable() || pEntrada->isSeparator() || nombres.contains(pMenu->text().remove('&')))
                    continue;
                // The command run before may have closed the last view; a list is opened again so
                // the next one has something to work on.
                if (cliente.Ventana()->GetNumeroViews() == 0)
                    cliente.Elige(idioma == "en" ? "Vehicles" : "Vehículos");
                pEntrada->trigger();
                QCoreApplication::processEvents();
                vigia.Mira(cliente.Ventana());
            }
        }
        const QStringList deVistas {"Formularios", "Forms", "Gráficos", "Charts", "Listas", "Lists", "Vistas", "Views"};
        int nMuestras = 0;
        for (QMenu const *pMuestras : cliente.Ventana()->findChildren<QMenu *>()) {
            // Other menus give an empty list here. Titles are compared in Spanish and English.
            for (QAction *pEntrada : deVistas.contains(pMuestras->title()) ? pMuestras->actions() : QList<QAction *>()) {
                pEntrada->trigger();
                QCoreApplication::processEvents();
                vigia.Mira(cliente.Ventana());
                nMuestras++;
            }
        }
        QVERIFY(nMuestras > 20);
        cliente.m_pCliente.reset();                      // closing may show a dialog
        QVERIFY(vigia.GetDialogos() > 10);
        QVERIFY2(vigia.GetDefectos().isEmpty(), qPrintable("\n" + vigia.GetDefectos().join('\n')));
    }
};

QTEST_MAIN(tst_ClienteIdiomas)
#include "tst_cliente_idiomas.moc"
