// Checks the environment and the report designer in each language: no text may be cut off,
// overlap another one or be untranslated.
#include "designer/items/graph/verdgraphitemtestdialog.h"
#include "entornoabierto.h"
#include "libZeltGui/designer/disenadorprueba.h"
#include "report/preview/veradizopreviewwindow.h"
#include "textosprueba.h"

using T = EMITipoMapObjeto;

// Opens one environment per test and language, brings up as many windows and dialogs as it can
// reach, and hands them to a VigiaDeTextos that collects the defects of their texts. The data rows
// carry the language in two forms: the row name goes to the environment and the column to the
// watcher. Defects are only gathered along the way and judged at the end of each test, so one run
// reports them together. The cleanup after each test destroys the environment, which the tests
// hold in a shared member.
class tst_EntornoIdiomas : public QObject
{
    Q_OBJECT
    std::unique_ptr<EntornoAbierto> m_p;

private slots:
    void cleanup()
    {
        // The commands and dialogs run by a test may leave boxes marked as modified, so the marks
        // are taken away before the environment is destroyed.
        for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas())
            pCaja->SetUnModified();
        m_p.reset();
    }

    void enElEntorno_data()
    {
        QTest::addColumn<QString>("idioma");
        QTest::newRow("es_ES") << "es";
        QTest::newRow("en_US") << "en";
        QTest::newRow("zh_CN") << "zh_cn";
    }
    void enElEntorno()
    {
        QFETCH(QString, idioma);
        m_p = std::make_unique<EntornoAbierto>();
        QVERIFY(m_p->AbreLocal(QTest::currentDataTag()));
        VCVentanaEntorno &ventana = m_p->Ventana();
        QMap<T, VCMapObjeto *> unoDeCada;
        // A later object replaces an earlier one of the same type, so one editor is opened for
        // each type.
        for (VCMapObjeto *pObjeto : Principales())
            unoDeCada[pObjeto->GetTipo()] = pObjeto;
        VigiaDeTextos vigia(idioma, {"resources", "platform"}, NombresDeObjetos());
        for (VCMapObjeto *pObjeto : qAsConst(unoDeCada)) {
            ventana.AbreObjeto(pObjeto);
            m_p->Calma();
            vigia.Mira(&ventana);
        }
        // The entries are recognised by their translated text, ampersand included. If a text here
        // no longer matches its menu entry, the loop below triggers that command and loses the
        // window or the solution halfway.
        const QSet<QString> cierran {QCoreApplication::translate("Drafton", "&Salir"), QCoreApplication::translate("Drafton", "&Cerrar solución")};
        for (QAction const *pMenu : ventana.menuBar()->actions()) {
            vigia.Mira(pMenu->menu());
            for (QAction *pEntrada : pMenu->menu()->actions()) {
                if (pEntrada->isEnabled() && !pEntrada->menu() && !cierran.contains(pEntrada->text())) {
                    pEntrada->trigger();
                    m_p->Calma();
                }
            }
        }
        // Without this lower limit the test would also pass if hardly a dialog had opened, as
        // there would be no defects to find.
        QVERIFY(vigia.GetDialogos() > 10);
        QVERIFY2(vigia.GetDefectos().isEmpty(), qPrintable("\n" + vigia.GetDefectos().join('\n')));
    }

    void enElDisenadorDeInformes_data() { enElEntorno_data(); }
    void enElDisenadorDeInformes()
    {
        QFETCH(QString, idioma);
        m_p = std::make_unique<EntornoAbierto>();
        QVERIFY(m_p->Empieza(QTest::currentDataTag()));
        Disenador disenador;
        QString szElementos;
        const QStringList tipos {"label", "field", "text", "image", "barcode", "graph", "crosstab", "table", "rectangle", "ellipse", "line"};
        // Each element gets its own tag name as id, which is how it is found again below.
        for (QString const &szTipo : tipos)
            szElementos += QString("<%1 id='%1' posX='9' posY='9' width='30' height='9'/>").arg(szTipo);
        VERDDocument *pDocumento = disenador.AbreCon(szElementos, "<pageheader height='20'/>");
        VigiaDeTextos vigia(idioma, {"resources/libZeltGui"});
        vigia.Mira(&disenador);
        VERadizoPreviewWindow vista;
        vista.show();
        vigia.Mira(&vista);
        VERDGraphItemTestDialog ensayo;
        ensayo.show();
        vigia.MiraPaginas(&ensayo);
        for (VERadizoSection *pSeccion : pDocumento->reportDef()->sections())
            pDocumento->sectionPropDialog(pSeccion);
        for (const Orden eOrden : {Orden::Details, Orden::PageSettings, Orden::Variables, Orden::DataSources, Orden::Connections,
                                   Orden::Parameters, Orden::Scripts, Orden::Preferences, Orden::OpenDB, Orden::RunDialog})
            disenador.Manda(eOrden);
        for (QString const &szTipo : tipos) {
            QVERIFY2(disenador.Elemento(szTipo), qPrintable(szTipo));
            // Selected and released one at a time, so that the edit command meets a single
            // element.
            disenador.Elemento(szTipo)->setSelected(true);
            disenador.Manda(Orden::EditItem);
            disenador.Elemento(szTipo)->setSelected(false);
        }
        QVERIFY(vigia.GetDialogos() > 10);
        QVERIFY2(vigia.GetDefectos().isEmpty(), qPrintable("\n" + vigia.GetDefectos().join('\n')));
    }
};

ENTORNO_MAIN(tst_EntornoIdiomas)
#include "tst_entorno_idiomas.moc"
