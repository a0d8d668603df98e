// Random work on two open reports. Every change can be undone, and changes nothing else.
#include "azar.h"
#include "disenadorprueba.h"
#include "report/files/veradizoxmldefreader.h"
#include "report/files/veradizoxmldefwriter.h"
#include <QCheckBox>
#include <QComboBox>
#include <QDialog>
#include <QLineEdit>
#include <QMdiArea>
#include <QMessageBox>
#include <QRegularExpression>
#include <QSpinBox>
#include <QToolBar>
#include <QtTest/QTest>

namespace {

// Has a source, a variable, a script, a group and five kinds of item, so that most gestures find
// something to act on.
const QString szUno =
    "<VERadizo version='2.20.1' name='uno' type='report'><datasources>"
    "<datasource id='x' type='txt' hasColumnHeader='true' columnDelimiter='comma'>y,z\n1,2</datasource></datasources>"
    "<variables><variable id='s' funcType='sum'>x.y</variable></variables><scripts><script id='k'>1+1</script></scripts>"
    "<pageheader height='30'><label posX='5' posY='5' width='30' height='10'>H</label></pageheader>"
    "<details><detail id='D' height='80' datasource='x'><items><label posX='25' posY='10' width='30' height='10'>A</label>"
    "<rectangle posX='70' posY='30' width='20' height='15'/><line fromX='10' fromY='60' toX='50' toY='60'/>"
    "<field posX='90' posY='10' width='30' height='6'>x.y</field>"
    "<text posX='90' posY='30' width='40' height='12'>&lt;b&gt;hola&lt;/b&gt; $D{x.y}</text></items>"
    "<groups><group id='g' groupExp='x.z' resetVariables='s'><groupheader height='10'/></group></groups></detail></details></VERadizo>";
// Its only detail is empty, which leads to the branches without an item.
const QString szDos = "<VERadizo version='2.20.1' name='dos' type='report'><options><pagesize>A5</pagesize></options>"
                      "<details><detail id='E' height='40'><items/></detail></details><pagefooter height='10'/></VERadizo>";

// Tells the timer in dosInformes() how to close the next dialog: as it is, after changing some
// fields, or by rejecting the changed fields.
enum ERespuesta { eAcepta, eEscribeYAcepta, eEscribeYCancela };

// Calls hace for about one in four of the widgets that a user could reach. The dice are passed by
// reference, so the sequence of the seed goes on; widgets that are hidden or disabled take no
// number from it.
template <class W, class F> void EnAlgunos(QWidget *pDialogo, std::mt19937 &azar, F hace)
{
    for (W *pWidget : pDialogo->findChildren<W *>()) {
        // Spin boxes and combos contain a line edit of their own. Text such as "z12" written
        // straight into it would go past the outer widget.
        const bool bDeOtro = qobject_cast<QAbstractSpinBox *>(pWidget->parent()) || qobject_cast<QComboBox *>(pWidget->parent());
        if (pWidget->isEnabled() && pWidget->isVisible() && !bDeOtro && azar() % 4 == 0)
            hace(pWidget);
    }
}

// Returns the lines of the saved report, sorted. Leaves out what any accepted dialog adds
// to a cross table without a source.
QStringList Guardado(VERDDocument const *pDocumento)
{
    // The second part matches only in front of tableSpacing, so the source of a detail stays in
    // the comparison.
    static const QRegularExpression capa(" alignment=\"1\"| datasource=\"x\"(?= tableSpacing)");
    QStringList lineas = pDocumento->saveToString().remove(capa).split('\n');
    // After sorting, a step that merely moves lines, such as bringing an item to the front, looks
    // like no change.
    lineas.sort();
    return lineas;
}

}

class tst_DisenadorAzar : public QObject
{
    Q_OBJECT
private slots:
    void dosInformes_data() { AlAzar::Rondas(12); }
    void dosInformes();
};

void tst_DisenadorAzar::dosInformes()
{
    QFETCH(quint32, semilla);
    std::mt19937 dado(semilla);
    // Both ends are included. The same seed repeats the same steps only with the same standard
    // library, which is free in how it maps numbers to a range.
    const auto Azar = [&dado](int nDe, int nA) { return std::uniform_int_distribution<int>(nDe, nA)(dado); };
    // An order that is listed twice is twice as likely: {Undo, Undo, Redo} undoes two times out of
    // three.
    const auto una = [&Azar](std::initializer_list<Orden> ordenes) { return ordenes.begin()[Azar(0, int(ordenes.size()) - 1)]; };

    ERespuesta eRespuesta = eAcepta;
    QPointer<QDialog> pRespondido;                      // last answered dialog; stays open if it refuses the input
    QTimer reloj;
    connect(&reloj, &QTimer::timeout, [&] {
        // A modal dialog keeps the test inside the call that opened it, so only a timer can
        // answer.
        auto *pDialogo = qobject_cast<QDialog *>(QApplication::activeModalWidget());
        if (!pDialogo)
            return;
        const bool bPregunta = qobject_cast<QMessageBox *>(pDialogo);
        // The fields are filled in on the first visit only. If the dialog is still open at the
        // next tick, it has refused the input and is rejected. Message boxes are accepted in each
        // case.
        if (eRespuesta != eAcepta && !bPregunta && pRespondido != pDialogo) {
            EnAlgunos<QCheckBox>(pDialogo, dado, [](QCheckBox *p) { p->click(); });
            EnAlgunos<QSpinBox>(pDialogo, dado, [](QSpinBox *p) { p->stepUp(); });
            EnAlgunos<QLineEdit>(pDialogo, dado, [&dado](QLineEdit *p) { p->setText("z" + QString::number(dado() % 100)); });
        }
        const bool bAcepta = bPregunta || (eRespuesta != eEscribeYCancela && pRespondido != pDialogo);
        if (!bPregunta)
            pRespondido = pDialogo;
        // The call comes from an event of its own, so this handler has returned by then and the
        // timer can tick again. It is dropped if the dialog is gone.
        QTimer::singleShot(0, pDialogo, bAcepta ? &QDialog::accept : &QDialog::reject);        // the dialog may open another one
    });
    reloj.start(2);

    Disenador ventana;
    VERDDocument *const apDocumentos[] = {ventana.Abre(szUno, "uno.vrz"), ventana.Abre(szDos, "dos.vrz")};
    QMap<int, QStringList> aVistos[2];                  // the report at each index of the undo stack
    QStringList pasos;
    // Index 0 is the report as loaded, which undoing everything has to restore.
    for (int n : {0, 1})
        aVistos[n][0] = Guardado(apDocumentos[n]);
    for (int nPaso = 0; nPaso < 60; nPaso++) {
        const int n = Azar(0, 1);
        VERDDocument *pDocumento = apDocumentos[n];
        ventana.mdiArea()->setActiveSubWindow(pDocumento->subWindow());
        // Commands go to the active document, and activation may need some events first.
        QTRY_COMPARE(ventana.activeDocument(), pDocumento);
        const QList<VERadizoSection *> secciones = pDocumento->reportDef()->sections();
        auto *pSeccion = static_cast<VERDSectionScene *>(secciones[Azar(0, secciones.size() - 1)]);
        const QList<VERadizoItem *> elementos = pSeccion->itemsBottomToTop();
        VERadizoItem *pElemento = elementos.isEmpty() ? nullptr : elementos[Azar(0, elementos.size() - 1)];
        // The upper limit is at least 4 because a range whose end lies below its start is not
        // allowed. A band of height 80 gives 3 to 320.
        const QPointF libre(Azar(5, 500), Azar(3, qMax(4, int(pSeccion->height * 4))));
        const QPointF punto = pElemento ? VERDSectionScene::outline(pElemento).center() : libre;
        Raton raton(pSeccion);
        const QStringList antes = Guardado(pDocumento);
        const int nAntes = pDocumento->undoStack()->index();

        const int nGesto = Azar(0, 15);
        pasos.append(QString("%1:%2").arg(n).arg(nGesto));
        bool bCambiaElInforme = false;
        eRespuesta = eAcepta;
        if (nGesto == 0) {
            const Orden eDibujado = una({Orden::Line, Orden::Rectangle, Orden::Ellipse, Orden::Image});
            ventana.Manda(eDibujado);
            raton.Arrastra(libre, libre + QPointF(Azar(-60, 90), Azar(-20, 50)));
            // Back to the selection tool, or the next click would draw again.
            ventana.Manda(Orden::Selection);
        } else if (nGesto == 1) {
            ventana.Manda(una({Orden::Label, Orden::Field, Orden::Text, Orden::CrossTab, Orden::Table}));
            raton.Clic(libre);
            ventana.Manda(Orden::Selection);
        } else if (nGesto <= 3) {
            raton.Clic(punto, Azar(0, 2) ? Qt::NoModifier : Qt::ControlModifier);
        } else if (nGesto == 4) {
            raton.Arrastra(punto, punto + QPointF(Azar(-80, 80), Azar(-40, 40)));
        } else if (nGesto == 5) {
            QTest::keyClick(raton.Area()->viewport(), Azar(0, 1) ? Qt::Key_Right : Qt::Key_Delete);
        } else if (nGesto <= 8) {
            ventana.Manda(una({Orden::Undo, Orden::Undo, Orden::Redo}));
        } else if (nGesto <= 10) {
            ventana.Manda(una({Orden::Copy, Orden::Cut, Orden::Paste, Orden::Paste, Orden::Lock, Orden::Unlock}));
        } else if (nGesto == 11) {
            ventana.Manda(una({Orden::AlignLeft, Orden::AlignBottom, Orden::SameWidth, Orden::Front, Orden::Back}));
        } else if (nGesto == 12) {
            const QList<QAction *> estilos = ventana.toolBar(VERDBaseWindow::ToolBar::TextProps)->actions();
            if (QAction *pEstilo = estilos[Azar(0, estilos.size() - 1)]; pEstilo->isCheckable())
                pEstilo->trigger();
        } else if (nGesto == 13 && pElemento) {
            eRespuesta = eEscribeYAcepta;
            pDocumento->itemEdit(pElemento);
        } else {
            // Gestures 14 and 15 come here, and 13 if the section is empty. A dialog accepted as
            // it was, or changed and then cancelled, must leave the report as it was.
            eRespuesta = Azar(0, 1) ? eAcepta : eEscribeYCancela;
            if (nGesto == 14 && pElemento)
                pDocumento->itemEdit(pElemento);
            else
                ventana.Manda(una({Orden::PageSettings, Orden::Details, Orden::DataSources, Orden::Variables, Orden::EditSection, Orden::Scripts}));
            QCOMPARE(Guardado(pDocumento), antes);
            // The text is the same, but the dialog may have emptied the undo stack. The states
            // stored by index then no longer fit and are cleared below.
            bCambiaElInforme = pDocumento->undoStack()->index() != nAntes;
        }

        const QStringList ahora = Guardado(pDocumento);
        const int nAhora = pDocumento->undoStack()->index();
        const QByteArray baPasos = pasos.join(' ').toUtf8();
        // Either nothing changed, or the change has an undo step and marks the document as
        // modified.
        QVERIFY2(ahora == antes || (nAhora != nAntes && pDocumento->isModified()), baPasos);
        const bool bDeshace = nGesto >= 6 && nGesto <= 8;
        if (bCambiaElInforme)
            aVistos[n].clear();
        // From index 3 to 5, the states at 4 and 5 are dropped. Undoing to 4 then finds no state
        // to compare with and records one. Higher entries cannot be reached until new steps
        // overwrite them.
        for (int nPasado = nAntes + 1; !bDeshace && nPasado <= nAhora; nPasado++)
            aVistos[n].remove(nPasado);                 // one action may take several steps
        if (bDeshace && aVistos[n].contains(nAhora))
            QVERIFY2(ahora == aVistos[n][nAhora], baPasos);
        aVistos[n][nAhora] = ahora;
        // The other document must still be as it was last seen at its own index.
        QVERIFY2(Guardado(apDocumentos[1 - n]) == aVistos[1 - n][apDocumentos[1 - n]->undoStack()->index()], baPasos);
    }
    for (VERDDocument *pDocumento : apDocumentos) {
        const QString szGuardado = pDocumento->saveToString();
        // A report read back into an empty definition and written again must give the same lines,
        // now in their order.
        VERadizoDef def;
        QVERIFY(VERadizoXMLDefReader(&def).read(nullptr, szGuardado));
        QString szOtraVez;
        VERadizoXMLDefWriter escritor(&szOtraVez);
        escritor.setReportDef(&def);
        escritor.write();
        QCOMPARE(szOtraVez.remove(" alignment=\"1\"").split('\n'), QString(szGuardado).remove(" alignment=\"1\"").split('\n'));
        pDocumento->setModified(false);
    }
}

QTEST_MAIN(tst_DisenadorAzar)
#include "tst_disenadorazar.moc"
