// The wizard for tables and the editor of schemas.
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/dictionary/tabla.h"
#include "entornoabierto.h"
#include "properties/valores/vceditbrowseridiomas.h"
#include <QComboBox>
#include <QLineEdit>
#include <QListWidget>

using T = EMITipoMapObjeto;

class tst_EntornoEsquemas : public QObject
{
    Q_OBJECT
    std::unique_ptr<EntornoAbierto> m_p;

    static QString Ids(VCMapObjeto const *pObjeto, T eTipo)
    {
        QStringList aszIds;
        for (VCMapObjeto const *pHijo : pObjeto->GetSublista(eTipo) ? *pObjeto->GetSublista(eTipo) : VCMapObjeto::Sublista())
            aszIds.append(pHijo->GetIdentificador().GetTexto());
        return aszIds.join(' ');
    }
    template <typename Widget> static Widget *Visible(QWidget const *pEn)
    {
        for (Widget *pWidget : pEn->findChildren<Widget *>()) {
            if (pWidget->isVisible())
                return pWidget;
        }
        return nullptr;
    }
    // Makes "Citas" of that kind. Each wish is a button to click, or the parent or master to choose, on whichever page has it.
    void RespondeAsistente(int nTipo, QStringList const &aszDeseos)
    {
        AlAbrirDialogo([=](QWidget *pAsistente) {
            const QList<VCEditBrowserIdiomas *> nombres = pAsistente->findChildren<VCEditBrowserIdiomas *>();
            QTest::keyClicks(nombres.at(0)->GetEditor(), "Citas");
            QTest::keyClicks(nombres.at(1)->GetEditor(), "Cita");
            QVERIFY(!Boton(pAsistente, "Siguiente >")->isEnabled());
            Visible<QListWidget>(pAsistente)->setCurrentRow(nTipo);
            for (int nPagina = 0; Boton(pAsistente, "Siguiente >") && Boton(pAsistente, "Siguiente >")->isEnabled(); nPagina++) {
                for (QString const &szDeseo : aszDeseos) {
                    auto *pPadres = Visible<QComboBox>(pAsistente);
                    auto *pMaestros = Visible<QListWidget>(pAsistente);
                    if (QAbstractButton *pBoton = Boton(pAsistente, szDeseo))
                        pBoton->click();
                    else if (pPadres && szDeseo.startsWith('^'))
                        pPadres->setCurrentIndex(pPadres->findText(szDeseo.mid(1), Qt::MatchContains));
                    else if (pMaestros && szDeseo.startsWith('>') && nPagina)
                        for (QListWidgetItem *pFila : pMaestros->findItems(szDeseo.mid(1), Qt::MatchContains))
                            pFila->setCheckState(Qt::Checked);
                }
                m_p->Foto(QString("asistente_tabla_%1_%2").arg(nTipo).arg(nPagina), pAsistente);
                Boton(pAsistente, "Siguiente >")->click();
            }
            m_p->Foto("asistente_tabla_fin", pAsistente);
            Boton(pAsistente, "Finalizar")->click();
        });
    }

private slots:
    void init()
    {
        m_p = std::make_unique<EntornoAbierto>();
        QVERIFY(m_p->AbreLocal());
    }
    void cleanup()
    {
        for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas())
            pCaja->SetUnModified();
        m_p.reset();
    }

    void elAsistenteHaceCadaTipoDeTabla_data()
    {
        QTest::addColumn<int>("nTipo");
        QTest::addColumn<QStringList>("aszDeseos");
        QTest::addColumn<QString>("szCampos");
        QTest::addColumn<QString>("szIndices");
        QTest::addColumn<int>("nBytes");
        QTest::addColumn<int>("nObjetos");
        QTest::newRow("master") << 0 << QStringList {"4 bytes - 4.000 millones", "Fecha", "Índice", "Foto", ">CLIENTES"}
                                << "ID NAME FECHA FOTO CLIENTES" << "ID NAME WORDS PARTS FECHA CLIENTES" << 4 << 1;
        QTest::newRow("sub-master of a sub-master, whose ancestors aren't offered")
            << 1 << QStringList {"^VEHICULOS", "Índice de palabras", ">CLIENTES"} << "CLIENTES VEHICULOS ID NAME" << "ID NAME PARTS" << 2 << 1;
        QTest::newRow("tree") << 2 << QStringList {"Teléfono"} << "ID NAME TELEFONO" << "ID NAME WORDS PARTS" << 4 << 1;
        QTest::newRow("history") << 3 << QStringList {"Observaciones", ">ARTICULOS"} << "OBSERVACIONES ARTICULOS" << "ARTICULOS" << 0 << 1;
        QTest::newRow("extension") << 4 << QStringList {"^ARTICULOS"} << "ID" << "ID" << 3 << 4;
    }
    void elAsistenteHaceCadaTipoDeTabla()
    {
        QFETCH(int, nTipo);
        QFETCH(QStringList, aszDeseos);
        QFETCH(int, nObjetos);
        m_p->Senala(m_p->Objeto(T::Tabla, "CLIENTES"));
        const int nAntes = Principales().size();
        const auto plurales = [this] { return m_p->Objeto(T::Tabla, "CLIENTES")->GetSubcaja(T::Historico)->size(); };
        const int nPlurales = plurales();
        RespondeAsistente(nTipo, aszDeseos);
        m_p->Elige("Nueva tabla");

        VCMapObjeto const *pTabla = m_p->Ventana().GetEditViewActual()->GetMapObjeto();
        QCOMPARE(pTabla, m_p->Objeto(T::Tabla, "CITAS"));
        QCOMPARE(GetNombreSingularTabla(pTabla).GetCurrentString(true), QString("Cita"));
        QTEST(Ids(pTabla, T::Campo), "szCampos");
        QTEST(Ids(pTabla, T::Indice), "szIndices");
        QTEST(GetCampoCodigo(pTabla) ? int(GetLongitudCampo(GetCampoCodigo(pTabla))) : 0, "nBytes");
        QCOMPARE(Principales().size(), nAntes + nObjetos);
        QCOMPARE(plurales() > nPlurales, nTipo <= 1);
        QCOMPARE(m_p->GetErrores(), QStringList());

        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(Principales().size(), nAntes);
        QCOMPARE(plurales(), nPlurales);
    }
};

ENTORNO_MAIN(tst_EntornoEsquemas)
#include "tst_entorno_esquemas.moc"
