/*
 * Drives the grid control as a user would, with keys and clicks, over a sample database, and
 * compares what the grid shows with what the server has stored. A typical test opens a grid with
 * Abre or AbreEditable, opens a cell with editItem or the Insert key, types with Teclea and Tecla,
 * and reads the result through Texto and Guardado. The model holds the record of the row being
 * edited until it is stored or discarded. One database serves the whole run and keeps the changes,
 * so the order of the slots matters.
 */
#include "catalogue/processes/proceso.h"
#include "dialogosprueba.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/columna.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/dictionary/tabla.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "forms/widgets/vboundfieldedit.h"
#include "controls/grids/vcrejilladlg.h"
#include "controls/grids/vcrejillamodel.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcprocesadorfichaclient.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "records/vcclientficha.h"
#include "shell/itemviews/vcfootview.h"
#include "teclasprueba.h"
#include <QAbstractItemModelTester>
#include <QClipboard>
#include <QComboBox>
#include <QLineEdit>
#include <QSpinBox>
#include <QTabWidget>
#include <QTextDocumentFragment>
#include <QtTest>

using Id = VCIdentificadorPrimario;

// Qt Test runs the slots in the order of their declaration. The early ones count on 200 clients,
// for example with row 199 as the last one after sorting, while altasSeguidas and altaRechazada
// add clients for good. A new test that needs the original number belongs before them, and a later
// one should read listSize at its start, as they do.
class tst_VCPVControlRejilla : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void celdas();
    void aspectoDeDibujo();
    void etiquetasEnTips();
    void copia();
    void ordenYSeleccion();
    void quitar();
    void columnas();
    void editaCeldas();
    void editaDesdeUnCampo();
    void numeroComoTexto();
    void altasSeguidas();
    void altaDesdeUnEditor();
    void altaRechazada();
    void conflicto();
    void modeloSolo();
    void manejadores();
    void celdaQueNoSeDeja();
    void celdaQueNoSeLee();
    void dobleClicTrasEditar();
    void aOtroProgramaYVuelta();
    void articuloPorCodigo();
    void articuloEnLaUltimaCelda();
    void articuloPorNombre();
    void articuloQueSeValida();
    void articuloPorNombreEntero();
    void articuloDeLaLista();
    void flechas();
    void lineaEnFormulario();
    void otroClienteCambia();
    void eligeEnDialogo();
    void procesos();

private:
    using Control = std::unique_ptr<VCPVControlRejilla>;
    // Gives null if the grid can't show the list. The window is made active and gets the focus
    // because the key helpers send their keys to the focused widget of the application, which must
    // lie inside this control.
    Control Abre(VCProcesadorListaClient *pLista)
    {
        auto pControl = std::make_unique<VCPVControlRejilla>();
        if (!pControl->Init(pLista))
            return nullptr;
        pControl->resize(900, 400);
        pControl->show();
        QApplication::setActiveWindow(pControl.get());
        pControl->setFocus();
        return pControl;
    }
    Control Abre(char const *pszTabla, char const *pszIndice, char const *pszRejilla)
    {
        return Abre(m_taller.Lista(pszTabla, pszIndice, m_taller.Objeto(EMITipoMapObjeto::Rejilla, pszRejilla)));
    }
    // Shows the table CLIENTES in a grid in which all columns except the code can be edited.
    Control AbreEditable()
    {
        return Abre(m_taller.Lista("CLIENTES", "ID", m_pEditable));
    }
    // Reads the model and not the painted cell, so it also works for hidden columns and for rows
    // outside the view.
    static QString Texto(Control const &control, int nFila, int nColumna) { return control->GetModelo()->index(nFila, nColumna).data().toString(); }
    static QStringList Fila(Control const &control, int nFila)
    {
        QStringList textos;
        for (int i = 0; i < control->columnCount(); i++)
            textos.append(Texto(control, nFila, i));
        return textos;
    }
    // Returns the field's value on the server.
    QString Guardado(unsigned int nDir, char const *pszCampo)
    {
        VCClientFicha ficha(m_taller.m_pRaiz, m_tabla);
        ficha.Leer(nDir);
        // Asks for the record again after Leer, so that the comparison is with the server's state
        // and not with a copy the client already had.
        ficha.Refresh();
        VCDato dato;
        return ficha.GetCampo(QString(pszCampo), dato) ? dato.GetTexto() : QString("-");
    }
    // Types into the focused widget, after checking that it belongs to the grid. If the check
    // fails, QVERIFY leaves just this helper: the test is marked as failed but runs on.
    static void Teclea(Control const &control, QString const &szTexto)
    {
        QWidget *pFoco = QApplication::focusWidget();
        QVERIFY(pFoco && control->isAncestorOf(pFoco));
        QTest::keyClicks(pFoco, szTexto);
    }
    // Handles the pending events after the key, because an editor may be closed, opened or deleted
    // from the event loop and not during the key press itself.
    static void Tecla(Qt::Key eTecla, Qt::KeyboardModifiers teclas = {})
    {
        QTest::keyClick(QApplication::focusWidget(), eTecla, teclas);
        QCoreApplication::processEvents();
    }

    TallerPrueba m_taller;
    // A grid for CLIENTES that initTestCase builds. Its columns are in the order of EColumna. Its
    // box also takes the further grids and processes that single tests create.
    VCMapObjeto *m_pEditable = nullptr;
    VCIdentificadorRef m_tabla;
    // Messages shown to the user so far. Tests that compare them clear the list first.
    QStringList m_mensajes;
};

// Positions of the columns in m_pEditable. They must follow the order in which initTestCase adds
// the fields.
enum EColumna { eID, eNombre, eNif, eLimite, eProvincia, eActivo };

void tst_VCPVControlRejilla::initTestCase()
{
    // The expected texts are written the Spanish way, with a decimal comma and points between
    // thousands, as in 124.798,55.
    QLocale::setDefault(QLocale(QLocale::Spanish, QLocale::Spain));
    QVERIFY(m_taller.Abre());
    GetGestorMensajes()->Init(VCGestorMensajes::Salida1, "");
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput1, this, [this](QString const &sz) { m_mensajes.append(sz); });

    VCMapObjeto const *pClientes = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "CLIENTES");
    m_tabla = pClientes->GetFullID();
    VCMapCaja *pCaja = m_taller.Objeto(EMITipoMapObjeto::Rejilla, "REJ_CLIENTES")->GetCaja();
    pCaja->m_bBloqueada = true;
    m_pEditable = pCaja->NewObjeto(EMITipoMapObjeto::Rejilla);
    static_cast<VCMapObjDeTabla *>(m_pEditable)->SetTablaAsociada(m_tabla);
    SetEditableRejilla(m_pEditable, true);
    // The province isn't a field of the client itself but the name in the linked record, and its
    // column gets a combo box. The code is the one column that can't be edited, so editing a row
    // starts at the name.
    for (char const *pszCampo : {"#ID", "#NAME", "#NIF", "#LIMITE", "#PROVINCIAS.NAME", "#ACTIVO"}) {
        VCMapObjeto *pColumna = m_pEditable->NewObjeto(EMITipoMapObjeto::Columna);
        SetContenidoCuerpoColumna(pColumna, VCFormula(pszCampo));
        SetEditableCuerpoColumna(pColumna, strcmp(pszCampo, "#ID") != 0);
        SetAnchoColumna(pColumna, 120);
        if (strcmp(pszCampo, "#PROVINCIAS.NAME") == 0)
            SetTipoEditorCuerpoColumna(pColumna, EMITipoEditorColumna::ComboBox);
    }
}

void tst_VCPVControlRejilla::celdas()
{
    SetModoVerCabecerasRejilla(m_taller.Objeto(EMITipoMapObjeto::Rejilla, "REJ_ORDENES"), EMIModoVerCabecerasRejilla::HorizontalYVertical);
    const Control pRejilla = Abre("ORDENES", "ID", "REJ_ORDENES");
    QVERIFY(pRejilla);
    // Checks the model's consistency whenever it signals a change, for as long as the test runs.
    const QAbstractItemModelTester comprueba(pRejilla->GetModelo());
    QCOMPARE(Texto(pRejilla, 1, 2), QString("..."));                         // the master hasn't been loaded yet
    // Painting asks for the linked client, and the name replaces the dots when it arrives. The
    // test has to wait for that.
    QTRY_COMPARE(Fila(pRejilla, 1), QStringList({"2", "16/1/24", "MORENO RAMOS, Rosa", "2936DJD", "Terminada", "297,40"}));
    const auto dato = [&](int nFila, int nRol) { return pRejilla->GetModelo()->index(nFila, 4).data(nRol); };
    QVERIFY(!dato(1, Qt::DecorationRole).value<QIcon>().isNull());
    QCOMPARE(dato(3, Qt::ForegroundRole).value<QColor>(), QColor(Qt::red));  // open orders are red
    QVERIFY(dato(1, Qt::ForegroundRole).value<QColor>() != QColor(Qt::red));

    auto const *pPie = pRejilla->findChild<VCFootView *>();
    QTRY_COMPARE(pPie->model()->headerData(6, Qt::Horizontal).toString(), QString("124.798,55"));
    // The footer has one section more than the grid has columns: section 0 lies under the row
    // headers, so column 0 belongs to section 1 and the total of column 5 is in section 6.
    for (int i = 0; i < 6; i++)
        QCOMPARE(pPie->sectionSize(i + 1), pRejilla->columnWidth(i));
    QCOMPARE(pPie->sectionSize(0), pRejilla->GetVista()->verticalHeader()->width());
}

// Tooltips show a field's text literally, also if it contains tags. The tags of a formula work, but not
// if the text with them would open a device.
void tst_VCPVControlRejilla::etiquetasEnTips()
{
    VCMapObjeto *pRejilla = m_pEditable->GetCaja()->NewObjeto(EMITipoMapObjeto::Rejilla);
    static_cast<VCMapObjDeTabla *>(pRejilla)->SetTablaAsociada(m_tabla);
    // The first column shows the bare field. The second one puts tags around the same field by
    // formula, so the two ways of treating tags can be compared for one text.
    for (char const *pszContenido : {"#TELEFONO", "\"<b>\" + #TELEFONO + \"</b>\""})
        SetContenidoCuerpoColumna(pRejilla->NewObjeto(EMITipoMapObjeto::Columna), VCFormula(pszContenido));
    VCClientFicha ficha(m_taller.m_pRaiz, m_tabla);
    const int nCampo = ficha.m_pRegistro->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("TELEFONO"));
    QVERIFY(ficha.BuscaLeeCodigo("5", 0));
    QString szAntes;
    ficha.GetCampo(nCampo, szAntes);
    // Other tests use the same database, so the old telephone goes back even if a check fails.
    const auto devuelve = qScopeGuard([&] {
        ficha.SetCampo(nCampo, szAntes);
        ficha.Modificar(0);
    });
    for (auto [szTexto, bEtiquetas] : {std::pair(QString("Perfil <A> 20"), true), {QString("<img src=/dev/ptmx>"), false}}) {
        ficha.SetCampo(nCampo, szTexto);
        QVERIFY(ficha.Modificar(0));
        // The grid is opened again for each text, so it reads the record as just stored. Code 5 is
        // in row 4, as the list is sorted by code.
        const Control control = Abre(m_taller.Lista("CLIENTES", "ID", pRejilla));
        const auto dato = [&](int nColumna, int nRol) { return control->GetModelo()->index(4, nColumna).data(nRol).toString(); };
        QTRY_COMPARE(dato(0, Qt::DisplayRole), szTexto);
        // Turning the tooltip from HTML into plain text must give back the stored text exactly. If
        // a tag of the field had been taken as markup, it would be gone here.
        QCOMPARE(QTextDocumentFragment::fromHtml(dato(0, Qt::ToolTipRole)).toPlainText(), szTexto);
        QCOMPARE(dato(1, Qt::ToolTipRole).startsWith("<b>"), bEtiquetas);
    }
}

// A square photo in a cell that is six times as wide as high. It keeps its shape, unless the column stretches it.
void tst_VCPVControlRejilla::aspectoDeDibujo()
{
    VCMapObjeto *pRejilla = m_pEditable->GetCaja()->NewObjeto(EMITipoMapObjeto::Rejilla);
    static_cast<VCMapObjDeTabla *>(pRejilla)->SetTablaAsociada(m_tabla);
    // With a height of 30 and a width of 180, a square photo that keeps its shape covers about a
    // sixth of the cell and leaves the right end empty.
    SetAltoCuerpoRejilla(pRejilla, 30);
    VCMapObjeto *pColumna = pRejilla->NewObjeto(EMITipoMapObjeto::Columna);
    SetContenidoCuerpoColumna(pColumna, VCFormula("#FOTO"));
    SetAnchoColumna(pColumna, 180);
    const Control control = Abre(m_taller.Lista("CLIENTES", "ID", pRejilla));
    QVERIFY(control);
    const QModelIndex celda = control->GetModelo()->index(9, 0);             // every tenth client has a photo
    QTRY_COMPARE(celda.data().type(), QVariant::Image);
    // Takes one pixel, 10 from the right edge at half height, from what the view paints at this
    // moment. Each call paints again, so the second one shows the changed property.
    const auto alFinal = [&] {                            // colour near the right end of the cell
        auto *pVista = control->GetVista();
        const QRect rect = pVista->visualRect(celda);
        return pVista->viewport()->grab().toImage().pixelColor(rect.right() - 10, rect.center().y());
    };
    const QColor vacio = alFinal();
    // The definition is changed while the grid is open. Stretched to 180 pixels, the photo reaches
    // the pixel that was background before.
    SetAspectoDibujoCuerpoColumna(pColumna, EMIAspectoDibujoGeneric::Estirar);
    QVERIFY(alFinal() != vacio);
}

void tst_VCPVControlRejilla::copia()
{
    const Control pRejilla = Abre("ORDENES", "ID", "REJ_ORDENES");
    // Leaves the columns 0, 2 and 3, so the copied text has three fields in a line.
    for (int i : {1, 4, 5})
        pRejilla->setColumnVisible(i, false);
    // Rows count from 0, so these are the orders 6 and 3. The checks below don't depend on the
    // order in which they are copied.
    for (unsigned int nFila : {5, 2})
        pRejilla->AddToMultiSeleccion(pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(nFila));
    pRejilla->onCopy();                                                      // copies before painting has loaded the records
    const QStringList lineas = QApplication::clipboard()->text().split("\r\n");
    // One line of titles and two records. A line break at the end would make it four.
    QCOMPARE(lineas.size(), 3);
    QCOMPARE(lineas.at(0), QString("Orden\tCliente\tMatrícula"));
    QVERIFY(lineas.contains("3\tRUIZ SANCHEZ, Clara\t3750FLW"));
    QVERIFY(lineas.contains("6\tLOPEZ RUBIO, Rosa\t6229JVH"));
}

void tst_VCPVControlRejilla::ordenYSeleccion()
{
    const Control pRejilla = Abre("CLIENTES", "ID", "REJ_CLIENTES");
    VCProcesadorListaClient *pLista = pRejilla->GetModelo()->GetLista();
    // The address identifies the record whatever its position, so it can be compared after
    // sorting.
    const unsigned int nDir = pLista->GetTabladir().GetDir(7);
    QSignalSpy cambios(pRejilla.get(), &VCPVControl::currentChanged);
    pRejilla->SetCurrentPundir(7);
    QCOMPARE(cambios.count(), 1);
    // A point 20 pixels inside the title of the name column, away from the border where a drag
    // would change the width.
    const QPoint titulo(pRejilla->GetVista()->horizontalHeader()->sectionViewportPosition(1) + 20, 5);
    QTest::mouseClick(pRejilla->GetVista()->horizontalHeader()->viewport(), Qt::LeftButton, {}, titulo);
    QCOMPARE(Texto(pRejilla, 0, 1), QString("ALONSO CASTRO, Clara"));
    QCOMPARE(pRejilla->GetDirActual(), nDir);                                // still the same record, at its new place
    QCOMPARE(pLista->GetTabladir().GetDir(pRejilla->GetCurrentPundir()), nDir);
    VCTabladir elegidas;
    QVERIFY(pRejilla->GetMultiSeleccion(&elegidas));
    QCOMPARE(elegidas.GetCuenta(), 1u);
    QCOMPARE(elegidas.GetDir(0), nDir);
    // The second click on the same title reverses the order: the first name moves to the last of
    // 200 rows.
    QTest::mouseClick(pRejilla->GetVista()->horizontalHeader()->viewport(), Qt::LeftButton, {}, titulo);
    QCOMPARE(Texto(pRejilla, 199, 1), QString("ALONSO CASTRO, Clara"));

    // Moving the cursor must also replace the selection, or a command would still work on the
    // earlier record.
    QTest::keyClick(pRejilla->GetVista(), Qt::Key_End, Qt::ControlModifier); // commands work on the highlighted record
    VCTabladir ultima;
    QVERIFY(pRejilla->GetMultiSeleccion(&ultima));
    QCOMPARE(ultima.GetCuenta(), 1u);
    QCOMPARE(ultima.GetDir(0), pLista->GetTabladir().GetDir(199));
}

void tst_VCPVControlRejilla::quitar()
{
    const Control pRejilla = Abre("CLIENTES", "ID", "REJ_CLIENTES");
    VCTabladir const &lista = pRejilla->GetModelo()->GetLista()->GetTabladir();
    pRejilla->SetCurrentPundir(3);
    // lista refers to the grid's live list, so the address of the next record is taken before the
    // removal shifts it.
    const unsigned int nSiguiente = lista.GetDir(4);
    pRejilla->onQuitar();
    QCOMPARE(pRejilla->listSize(), 199);
    // The next record moves up into position 3 and becomes the current one.
    QCOMPARE(pRejilla->GetDirActual(), nSiguiente);
    // Removing row 0 shifts the rest: the current record stays the same, but its position goes
    // from 3 to 2.
    pRejilla->onFichaBorrada(lista.GetDir(0));                               // not the current record
    QCOMPARE(pRejilla->GetDirActual(), nSiguiente);
    QCOMPARE(pRejilla->GetCurrentPundir(), 2u);
    // A list of one record, to see what remains when the last row goes: no position, and 0 as the
    // address.
    auto *pUna = new VCTabladir;
    pUna->Add(nSiguiente);
    pRejilla->SetTabladir(pUna);
    pRejilla->SetCurrentPundir(0);
    pRejilla->onFichaBorrada(nSiguiente);
    QCOMPARE(pRejilla->GetCurrentPundir(), VCPVControl::SinPosicion);
    QCOMPARE(pRejilla->GetDirActual(), 0u);
}

void tst_VCPVControlRejilla::columnas()
{
    const Control pRejilla = AbreEditable();
    QCOMPARE(pRejilla->visibleColumnCount(), 6);
    pRejilla->setColumnVisible(eNif, false);
    // Refreshing must not bring a hidden column back.
    pRejilla->Refrescar();
    QVERIFY(pRejilla->isColumnHidden(eNif));
    QCOMPARE(pRejilla->dataType(eLimite), int(VCPVControlRejilla::TypeNumber));
    QCOMPARE(pRejilla->dataType(eNombre), int(VCPVControlRejilla::TypeString));
    // Column 77 doesn't exist. Callers get TypeNone, and data gives an empty text and not an
    // invalid value.
    QCOMPARE(pRejilla->dataType(77), int(VCPVControlRejilla::TypeNone));
    QCOMPARE(pRejilla->data(0, eNombre).toString(), Texto(pRejilla, 0, eNombre));
    QCOMPARE(pRejilla->data(0, 77), QVariant(QString()));
}

void tst_VCPVControlRejilla::editaCeldas()
{
    const Control pRejilla = AbreEditable();
    VCProcesadorListaClient const *pLista = pRejilla->GetModelo()->GetLista();
    const unsigned int nDir = pLista->GetTabladir().GetDir(0);
    // Taken before editing. These fields will be passed with Tab, and opening their editors must
    // not alter them.
    const QString szNif = Guardado(nDir, "NIF"), szProvincia = Guardado(nDir, "PROVINCIAS"), szLimite = Guardado(nDir, "LIMITE");

    // Without a column, editing starts at the first cell that can be edited, the name.
    pRejilla->editItem(0);
    auto *pNombre = qobject_cast<QLineEdit *>(QApplication::focusWidget());
    QVERIFY(pNombre);
    QCOMPARE(pNombre->text(), Guardado(nDir, "NAME"));
    pNombre->selectAll();
    Teclea(pRejilla, "Nueva");
    QCOMPARE(Texto(pRejilla, 0, eNombre), QString("Nueva"));                 // the row shows each typed letter at once
    Tecla(Qt::Key_Left);
    // The cursor stands before the last letter of Nueva, so x gives Nuevxa. If painting the row
    // had set the text again, the cursor would have jumped to the end and the result would be
    // Nuevax.
    Teclea(pRejilla, "x");                                                   // painting doesn't move the cursor
    QCOMPARE(pNombre->text(), QString("Nuevxa"));
    for (int i = 0; i < 3; i++)
        Tecla(Qt::Key_Tab);                                                  // passes two editors without changing anything
    QCOMPARE(pRejilla->GetVista()->currentIndex().column(), int(eProvincia));
    QVERIFY(qobject_cast<QComboBox *>(pRejilla->GetCurrentControlEdicion()));
    // Moving between the cells of a row stores nothing. The row is sent as a whole when Return
    // closes it.
    QVERIFY(Guardado(nDir, "NAME") != "Nuevxa");
    Tecla(Qt::Key_Return);
    QTRY_COMPARE(Guardado(nDir, "NAME"), QString("Nuevxa"));
    QCOMPARE(Guardado(nDir, "NIF"), szNif);
    QCOMPARE(Guardado(nDir, "PROVINCIAS"), szProvincia);
    QCOMPARE(Guardado(nDir, "LIMITE"), szLimite);

    pRejilla->editItem(1, eLimite);
    const unsigned int nOtra = pLista->GetTabladir().GetDir(1);
    const QString szAntes = Guardado(nOtra, "LIMITE");
    Teclea(pRejilla, "1.2.3");                                               // not a number: the cell stays open
    Tecla(Qt::Key_Tab);
    // A click on another row must not get past the unreadable number either. TerminaEdicion then
    // answers eSigue, which tells the caller that the row is still open.
    QTest::mouseClick(pRejilla->GetVista()->viewport(), Qt::LeftButton, {}, pRejilla->GetVista()->visualRect(pRejilla->GetModelo()->index(4, eNombre)).center());
    QVERIFY(pRejilla->TerminaEdicion(VCPVControl::eFilas) == VCPVControl::eSigue);
    QCOMPARE(pRejilla->GetVista()->currentIndex(), pRejilla->GetModelo()->index(1, eLimite));
    QCOMPARE(QApplication::focusWidget()->property("text").toString(), QString("1.2.3"));
    // Sets the value past the keyboard. The record must count LIMITE as changed at once, although
    // the editor is still open.
    QApplication::focusWidget()->setProperty("value", 12.5);
    QCOMPARE(pRejilla->GetModelo()->GetFichaEdicion()->HaCambiado(pRejilla->GetModelo()->GetFichaEdicion()->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, Id("LIMITE"))), true);
    Tecla(Qt::Key_Escape);
    // Escape drops the whole row and not just the cell's text, so the model holds no record and
    // the server keeps the old limit.
    QVERIFY(!pRejilla->GetModelo()->GetFichaEdicion());
    QCOMPARE(Guardado(nOtra, "LIMITE"), szAntes);
}

// Another field may change the rows when it loses the focus. This must happen before the cell's editor opens.
void tst_VCPVControlRejilla::editaDesdeUnCampo()
{
    const Control pRejilla = AbreEditable();
    QLineEdit campo(pRejilla.get());
    campo.show();
    campo.setFocus();
    // Resetting the view closes its editors. If the field lost the focus after the editor had
    // opened, this would close the new editor and the last check would fail.
    connect(qApp, &QApplication::focusChanged, &campo, [&](QWidget const *pDejado) {
        if (pDejado == &campo)
            pRejilla->GetVista()->reset();
    });
    pRejilla->editItem(0);
    QVERIFY(pRejilla->GetCurrentControlEdicion());
}

// The number has more digits than the field has bytes.
void tst_VCPVControlRejilla::numeroComoTexto()
{
    VCMapObjeto *pNumero = m_pEditable->GetCaja()->NewObjeto(EMITipoMapObjeto::Rejilla);
    static_cast<VCMapObjDeTabla *>(pNumero)->SetTablaAsociada(m_tabla);
    SetEditableRejilla(pNumero, true);
    VCMapObjeto *pColumna = pNumero->NewObjeto(EMITipoMapObjeto::Columna);
    SetContenidoCuerpoColumna(pColumna, VCFormula("#LIMITE"));
    SetEditableCuerpoColumna(pColumna, true);
    // A text editor over a numeric field: the typed text must be turned into a number when the
    // cell is left.
    SetTipoEditorCuerpoColumna(pColumna, EMITipoEditorColumna::EdicionAlfabetica);
    const Control pRejilla = Abre(m_taller.Lista("CLIENTES", "ID", pNumero));
    pRejilla->editItem(0);
    Teclea(pRejilla, "123456");
    Tecla(Qt::Key_Return);
    QTRY_COMPARE(Guardado(pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(0), "LIMITE"), QString("123456"));
    pRejilla->editItem(0);
    Teclea(pRejilla, "12 x");                                                // not a number: the cell stays open
    Tecla(Qt::Key_Return);
    QVERIFY(pRejilla->TerminaEdicion(VCPVControl::eFilas) == VCPVControl::eSigue);
    QCOMPARE(QApplication::focusWidget()->property("text").toString(), QString("12 x"));
    // Selects the refused text, so the next keys replace it.
    Tecla(Qt::Key_A, Qt::ControlModifier);
    Teclea(pRejilla, "12,5");
    Tecla(Qt::Key_Return);
    // The user types a decimal comma, while Guardado gives the number with a point.
    QTRY_COMPARE(Guardado(pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(0), "LIMITE"), QString("12.5"));
}

void tst_VCPVControlRejilla::altasSeguidas()
{
    const Control pRejilla = AbreEditable();
    const int nAntes = pRejilla->listSize();
    Tecla(Qt::Key_Insert);
    // The new row is part of the model but not yet of the list: rowCount grows now, listSize when
    // the row is stored.
    QCOMPARE(pRejilla->GetModelo()->rowCount(), nAntes + 1);
    Teclea(pRejilla, "Primera");
    Tecla(Qt::Key_Tab);
    Teclea(pRejilla, "X1");
    // From the tax number, three tabs lead to the limit, the province and the active mark. The
    // fourth leaves the row, which stores it and begins another.
    for (int i = 0; i < 4; i++)
        Tecla(Qt::Key_Tab);                                                  // leaves the last cell
    QCOMPARE(pRejilla->listSize(), nAntes + 1);
    // The stored record is appended, so it stands at the position equal to the old size.
    const unsigned int nDir = pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(unsigned(nAntes));
    QCOMPARE(Guardado(nDir, "NAME"), QString("Primera"));
    QCOMPARE(Guardado(nDir, "NIF"), QString("X1"));
    QVERIFY(pRejilla->GetModelo()->EsEdicionAlta());                         // the next new record has begun
    QCOMPARE(pRejilla->GetVista()->currentIndex(), pRejilla->GetModelo()->index(nAntes + 1, eNombre));
    Teclea(pRejilla, "Segunda");
    Tecla(Qt::Key_Escape);
    // Escape removes the second new row, and the first one stays stored.
    QCOMPARE(pRejilla->GetModelo()->rowCount(), nAntes + 1);
    QVERIFY(!pRejilla->GetModelo()->GetFichaEdicion());
}

// A new record is begun while the editor of a stored record is still open.
void tst_VCPVControlRejilla::altaDesdeUnEditor()
{
    const Control pRejilla = AbreEditable();
    pRejilla->editItem(0);
    // Nothing was typed, so there is nothing to store, and the open editor must survive the call.
    QVERIFY(pRejilla->GetModelo()->submit());
    QVERIFY(pRejilla->GetCurrentControlEdicion());
    Tecla(Qt::Key_N, Qt::ControlModifier);
    QVERIFY(pRejilla->GetModelo()->EsEdicionAlta());
    Teclea(pRejilla, "Otra");
    // An unsaved new row comes after the listed ones, so its row number is listSize.
    QCOMPARE(Texto(pRejilla, pRejilla->listSize(), eNombre), QString("Otra"));
    Tecla(Qt::Key_Escape);
}

void tst_VCPVControlRejilla::altaRechazada()
{
    const Control pRejilla = AbreEditable();
    const int nAntes = pRejilla->listSize();
    // The tax number of another client. The index on it allows no duplicates, so the server will
    // refuse the new record.
    const QString szNif = Guardado(pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(5), "NIF");
    Tecla(Qt::Key_Insert);
    Teclea(pRejilla, "Repetida");
    Tecla(Qt::Key_Tab);
    Teclea(pRejilla, szNif);
    m_mensajes.clear();
    Tecla(Qt::Key_Return);
    QTRY_VERIFY(qobject_cast<QLineEdit *>(pRejilla->GetCurrentControlEdicion()));        // the cell is open again
    QCOMPARE(m_mensajes, QStringList("Error al dar alta de ficha de: Clientes\n\nLa clave de la ficha ya existe en el índice\nNIF: " + szNif));
    // The refusal adds nothing to the list and keeps what was typed, so the user can correct one
    // field and try again.
    QCOMPARE(pRejilla->listSize(), nAntes);
    QCOMPARE(Texto(pRejilla, nAntes, eNombre), QString("Repetida"));

    pRejilla->editItem(2);                                                   // another row can't be edited either
    QCoreApplication::processEvents();
    // The cursor must be back in the cell whose value was refused, in the row that is still open.
    QCOMPARE(pRejilla->GetVista()->currentIndex(), pRejilla->GetModelo()->index(nAntes, eNif));
    Teclea(pRejilla, "X2");
    Tecla(Qt::Key_Return);
    QTRY_COMPARE(pRejilla->listSize(), nAntes + 1);
    QCOMPARE(Guardado(pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(unsigned(nAntes)), "NIF"), QString("X2"));

    m_mensajes.clear();
    // A refused row also stays open after Tab in its last cell.
    Tecla(Qt::Key_Insert);
    Teclea(pRejilla, "Repetida");
    Tecla(Qt::Key_Tab);
    Teclea(pRejilla, szNif);
    for (int i = 0; i < 4; i++)
        Tecla(Qt::Key_Tab);
    // The first new record is stored by now, so this one is a row further down, at nAntes + 1. The
    // cursor is in the last cell, from which Tab tried to store the row.
    QTRY_COMPARE(pRejilla->GetVista()->currentIndex(), pRejilla->GetModelo()->index(nAntes + 1, eActivo));
    QVERIFY(pRejilla->GetCurrentControlEdicion());
    QCOMPARE(pRejilla->listSize(), nAntes + 1);
    // One refusal gives one message, even though both leaving the cell and ending the row try to
    // close the edit.
    QCOMPARE(m_mensajes.size(), 1);
    Tecla(Qt::Key_Escape);
    QCOMPARE(pRejilla->GetModelo()->rowCount(), nAntes + 1);
}

void tst_VCPVControlRejilla::modeloSolo()
{
    VCRejillaModel modelo;
    const QAbstractItemModelTester comprueba(&modelo);
    QCOMPARE(modelo.columnCount(), 0);
    auto *pTres = new VCTabladir;
    // Adds the addresses 1, 2 and 3, as the calls below show.
    pTres->Add(1, 3);
    QVERIFY(modelo.Init(m_pEditable, m_taller.m_pRaiz, pTres, nullptr));
    QCOMPARE(modelo.rowCount(), 3);
    QVERIFY(modelo.AddNuevaFicha());
    QCOMPARE(modelo.rowCount(), 4);
    QCOMPARE(modelo.headerData(3, Qt::Vertical), QVariant());
    // While the new row is open, another row can't be changed.
    QVERIFY(!modelo.setData(modelo.index(0, eNombre), "x"));
    QVERIFY(modelo.submit());                                                // nothing typed, nothing stored
    QCOMPARE(modelo.rowCount(), 3);
    // AddDir gives the row of the added record, or -1 if the list has it already. After three
    // rows, 7 goes to row 3.
    QCOMPARE(modelo.AddDir(2), -1);
    QCOMPARE(modelo.AddDir(7), 3);
    // Removes address 1, so address 2 moves up to row 0.
    QVERIFY(modelo.RemoveAt(0));
    QCOMPARE(modelo.GetDir(modelo.index(0, 0)), 2u);
}

void tst_VCPVControlRejilla::manejadores()
{
    const Control pRejilla = AbreEditable();
    // While this is true, the handler below forbids storing the row, as an event handler in an
    // application may do.
    bool bVeta = true;
    QList<EMISignalEventoConnect> eventos;
    using S = EMISignalEventoConnect;
    connect(pRejilla.get(), QOverload<S, QWidget *, bool *>::of(&VCPVControl::signalPVC), this, [&](S eSignal, QWidget *, bool *pbOK) {
        eventos.append(eSignal);
        if (eSignal == S::PreEdicionAceptada && bVeta)
            *pbOK = false;
    });
    pRejilla->editItem(3, eNif);
    const unsigned int nDir = pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(3);
    Teclea(pRejilla, "7");
    // Opening and typing give one event together, not one for each key.
    QCOMPARE(eventos, QList<S>({S::EdicionIniciada}));
    Tecla(Qt::Key_Return);
    // A veto puts the user back into the cell, and nothing reaches the server.
    QTRY_VERIFY(pRejilla->GetCurrentControlEdicion());
    QCOMPARE(eventos, QList<S>({S::EdicionIniciada, S::PreEdicionAceptada}));
    QVERIFY(Guardado(nDir, "NIF") != "7");
    bVeta = false;
    Tecla(Qt::Key_Return);
    // The same key works as soon as the handler agrees. EdicionAceptada comes last, after the
    // question PreEdicionAceptada.
    QTRY_COMPARE(Guardado(nDir, "NIF"), QString("7"));
    QCOMPARE(eventos.last(), S::EdicionAceptada);
}

void tst_VCPVControlRejilla::celdaQueNoSeDeja()
{
    const Control pRejilla = AbreEditable();
    using S = EMISignalEventoConnect;
    bool bVeta = true;
    QStringList columnas;
    // This overload of the signal also names the column. The handler refuses to let the cell go
    // and takes the focus back itself, while the grid is still dealing with the loss of focus.
    connect(pRejilla.get(), QOverload<S, QWidget *, const Id &, QEvent *, bool *>::of(&VCPVControl::signalPVC), this,
            [&](S eSignal, QWidget *pEditor, const Id &idColumna, QEvent *, bool *pbOK) {
                if (eSignal != S::PierdeFoco)
                    return;
                columnas.append(idColumna.GetTexto());
                *pbOK = !bVeta;
                if (bVeta)
                    pEditor->setFocus();
            });
    pRejilla->editItem(2, eNombre);
    // The pointer becomes null when the editor is deleted, so the checks can tell the same editor
    // from a new one in the same cell.
    const QPointer<QWidget> pEditor = QApplication::focusWidget();
    Teclea(pRejilla, "Ana");
    Tecla(Qt::Key_Tab);
    // The list has a single entry, so Tab asked the handler once. A second question would come
    // from the focus going back and forth.
    QCOMPARE(columnas, QStringList(pRejilla->GetModelo()->GetColumna(eNombre)->GetIdentificador().GetTexto()));
    QVERIFY(pEditor && pEditor->hasFocus());
    const QPoint otra = pRejilla->GetVista()->visualRect(pRejilla->GetModelo()->index(4, eNif)).center();
    // A click on another row must leave the refusing cell open too.
    QTest::mouseClick(pRejilla->GetVista()->viewport(), Qt::LeftButton, {}, otra);
    QCoreApplication::processEvents();
    QVERIFY(pEditor && pEditor->isVisible());
    bVeta = false;
    Tecla(Qt::Key_Return);                                                   // one key press is enough to close the editor
    QTRY_VERIFY(!pEditor);
    QCOMPARE(Texto(pRejilla, 2, eNombre), QString("Ana"));
}

// The cell's text isn't a number. When the list is to be closed, the user is asked whether to discard the row: if the
// window just stayed open, the user wouldn't know why.
void tst_VCPVControlRejilla::celdaQueNoSeLee()
{
    const Control pRejilla = AbreEditable();
    const QString szLimite = Texto(pRejilla, 2, eLimite);
    pRejilla->editItem(2, eLimite);
    Teclea(pRejilla, "1,2,3");
    // No keeps the row open, which is why the second round can ask again about the same text. Yes
    // discards it.
    for (const auto eBoton : {QMessageBox::No, QMessageBox::Yes}) {
        const Avisos avisos(eBoton);
        QCOMPARE(pRejilla->TerminaEdicion(VCPVControl::ePregunta), eBoton == QMessageBox::Yes ? VCPVControl::eDescartado : VCPVControl::eSigue);
        QCOMPARE(avisos.Textos(), QString("La fila no se ha guardado. ¿Desea descartarla?"));
    }
    // The row shows the limit from before the edit again.
    QCOMPARE(Texto(pRejilla, 2, eLimite), szLimite);
}

// After a row was edited, a single click opens a cell. A double click must do the same and no more.
void tst_VCPVControlRejilla::dobleClicTrasEditar()
{
    const Control pRejilla = AbreEditable();
    // Sends the double click to the window and not to a widget, so Qt looks up the target for each
    // event. The first press may open an editor, and the second then lands on it as it would for a
    // user.
    const auto doble = [&](int nFila, int nColumna, bool bAlFinal) {
        QWidget *pCeldas = pRejilla->GetVista()->viewport();
        const QRect celda = pRejilla->GetVista()->visualRect(pRejilla->GetModelo()->index(nFila, nColumna));
        const QPoint punto = bAlFinal ? QPoint(celda.right() - 6, celda.top() + 6) : celda.center();
        QTest::mouseDClick(pCeldas->window()->windowHandle(), Qt::LeftButton, {}, pCeldas->mapTo(pCeldas->window(), punto));
    };
    // Brings the grid into the state after an edit, in which one click is enough to open a cell.
    const auto edita = [&](int nFila) {
        pRejilla->editItem(nFila, eNombre);
        Teclea(pRejilla, "Ana");
        Tecla(Qt::Key_Return);
    };
    edita(0);
    const QString szLimite = Texto(pRejilla, 1, eLimite);
    // If the second press reached the editor as a click of its own, the arrow button there would
    // change the limit.
    doble(1, eLimite, true);                              // where the editor has its arrow buttons
    Tecla(Qt::Key_Return);
    QCOMPARE(Texto(pRejilla, 1, eLimite), szLimite);

    edita(0);
    doble(1, eNombre, false);
    auto *pNombre = qobject_cast<QLineEdit *>(QApplication::focusWidget());
    QVERIFY(pNombre);
    QCOMPARE(pNombre->selectedText(), Texto(pRejilla, 1, eNombre));          // all selected, not only one word
    const QPoint medio = pNombre->mapTo(pNombre->window(), pNombre->rect().center());
    // Waits longer than the double click interval, so the next press isn't counted together with
    // the ones before.
    QTest::qWait(QApplication::doubleClickInterval() + 50);
    QTest::mouseDClick(pNombre->window()->windowHandle(), Qt::LeftButton, {}, medio);
    QVERIFY(pNombre->selectedText() != pNombre->text());  // in an open cell a double click selects a word
}

// The user switches to another program in the middle of a number, and then continues with the number.
void tst_VCPVControlRejilla::aOtroProgramaYVuelta()
{
    const Control pRejilla = AbreEditable();
    const unsigned int nDir = pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(2);
    const QString szAntes = Guardado(nDir, "LIMITE");
    pRejilla->editItem(2, eLimite);
    Teclea(pRejilla, "12");
    // No window is active, as when another program comes to the front. This must neither store the
    // row nor close the cell.
    QApplication::setActiveWindow(nullptr);
    QCoreApplication::processEvents();
    QCOMPARE(Guardado(nDir, "LIMITE"), szAntes);
    QApplication::setActiveWindow(pRejilla->window());
    // The 12 must still be there with the cursor behind it: 12 and 5.5 give 125.5. If coming back
    // selected the whole text, the result would be 5.5.
    Teclea(pRejilla, "5.5");
    Tecla(Qt::Key_Return);
    QCOMPARE(Guardado(nDir, "LIMITE").toDouble(), 125.5);
}

void tst_VCPVControlRejilla::articuloPorCodigo()
{
    // In this grid column 0 is the article's code, 1 its name, 2 the quantity and 3 the price. The
    // name can also be edited, and it leads to the article like the code does.
    const Control pRejilla = Abre("LINEAS", "ORDENES", "REJ_LINEAS");
    // The row that the new line will get, as rows count from 0.
    const int nFila = pRejilla->listSize();
    const QString szArticulo = Texto(pRejilla, 0, 1);
    Tecla(Qt::Key_Insert);
    Teclea(pRejilla, pRejilla->data(0, 0).toString());
    Tecla(Qt::Key_Tab);
    Tecla(Qt::Key_Tab);                                   // passes the column with the name
    QCOMPARE(pRejilla->GetVista()->currentIndex().column(), 2);
    QCOMPARE(pRejilla->data(nFila, 1), pRejilla->data(0, 1));
    QCOMPARE(pRejilla->data(nFila, 3), pRejilla->data(0, 3));                // the line gets the article's price
    Teclea(pRejilla, "2");
    // Calculated from the quantity while it is being typed, before the line is stored.
    QCOMPARE(pRejilla->data(nFila, 5).toString(), QString("50,20"));
    Tecla(Qt::Key_Escape);
    QCOMPARE(pRejilla->GetModelo()->rowCount(), nFila);

    // The same in a stored line: another code replaces the article, and the name follows.
    pRejilla->editItem(1, 0);
    Teclea(pRejilla, pRejilla->data(0, 0).toString());                       // replaces the article
    Tecla(Qt::Key_Return);
    QTRY_VERIFY(!pRejilla->GetModelo()->GetFichaEdicion());
    QCOMPARE(pRejilla->data(1, 1), pRejilla->data(0, 1));
}

// The only visible column is the code, as for a scanner. After an unknown code the cell stays open for the
// next one. Tab without a code leaves the list.
void tst_VCPVControlRejilla::articuloEnLaUltimaCelda()
{
    const Control pRejilla = Abre("LINEAS", "ORDENES", "REJ_LINEAS");
    const int nFila = pRejilla->listSize();
    for (int i = 1; i < pRejilla->columnCount(); i++)
        pRejilla->setColumnVisible(i, false);
    Tecla(Qt::Key_Insert);
    // The first two codes belong to no article. At the start of each round the row is still new
    // and the list has not grown, so neither code has stored a line. The third one does.
    for (char const *pszCodigo : {"8412345678905", "8412345678905", "5"}) {
        QVERIFY(pRejilla->GetModelo()->EsEdicionAlta());
        QCOMPARE(pRejilla->listSize(), nFila);
        Teclea(pRejilla, pszCodigo);
        Tecla(Qt::Key_Tab);
    }
    QCOMPARE(pRejilla->listSize(), nFila + 1);
    QCOMPARE(pRejilla->data(nFila, 0).toInt(), 5);
    // The next line has begun, ready for another code.
    QVERIFY(pRejilla->GetModelo()->EsEdicionAlta());
    Tecla(Qt::Key_Tab);
    QVERIFY(!pRejilla->GetCurrentControlEdicion());
}

// The keys in the index of names are so short that all these names have the same key.
void tst_VCPVControlRejilla::articuloPorNombre()
{
    const Control pRejilla = Abre("LINEAS", "ORDENES", "REJ_LINEAS");
    // Equal keys mean that the index alone can't decide, so the whole name has to be compared.
    // Upper and lower case don't matter here: the name in capitals finds article 10. A name that
    // doesn't exist gives 0, no article.
    for (auto const &[szNombre, nArticulo] : {std::pair("Filtro de aceite 2", 2), {"Filtro de aceite 1", 1}, {"FILTRO DE ACEITE 10", 10}, {"Filtro de aceite X", 0}}) {
        pRejilla->editItem(1, 1);
        Teclea(pRejilla, szNombre);
        Tecla(Qt::Key_Tab);
        QCOMPARE(pRejilla->data(1, 0).toInt(), nArticulo);
        // Discards the change, so the next name starts from the same stored line.
        Tecla(Qt::Key_Escape);
        QVERIFY(!pRejilla->GetModelo()->GetFichaEdicion());
    }
}

// The column accepts only existing articles, or none. A mistyped name stays in its cell and
// doesn't change the line. Escape discards it.
void tst_VCPVControlRejilla::articuloQueSeValida()
{
    VCMapObjeto *pColumna = GetColumnaRejilla(m_taller.Objeto(EMITipoMapObjeto::Rejilla, "REJ_LINEAS"), 1);
    SetModoValidarEnlazadoColumna(pColumna, EMIModoValidarEnlazado::PermitiendoVacio);
    // The column belongs to the grid definition that other tests open as well, so its mode is put
    // back at the end.
    const auto devuelve = qScopeGuard([&] { SetModoValidarEnlazadoColumna(pColumna, EMIModoValidarEnlazado::NoValidar); });
    // Declared before the grid, so it is destroyed after it. The grid then leaves its parent first
    // and isn't deleted twice.
    QTabWidget pestanas;
    const Control pRejilla = Abre("LINEAS", "ORDENES", "REJ_LINEAS");
    pestanas.addTab(pRejilla.get(), QString());
    pestanas.addTab(new QWidget, QString());
    pestanas.show();
    QApplication::setActiveWindow(&pestanas);
    const int nArticulo = pRejilla->data(1, 0).toInt();
    // Types a name into row 1 and returns a guarded pointer to its editor, to see later whether
    // that editor is still the same.
    const auto teclea = [&](char const *pszNombre) {
        pRejilla->editItem(1, 1);
        Teclea(pRejilla, pszNombre);
        return QPointer<VBoundFieldEdit>(qobject_cast<VBoundFieldEdit *>(QApplication::focusWidget()));
    };
    const QPointer<VBoundFieldEdit> pNombre = teclea("Bujia x");
    for (const Qt::Key eTecla : {Qt::Key_Tab, Qt::Key_Return}) {
        Tecla(eTecla);
        QVERIFY(pNombre && pNombre->hasFocus());
        QCOMPARE(pNombre->text(), QString("Bujia x"));
        // The red text tells the user that the name was not accepted.
        QCOMPARE(pNombre->findChild<QLineEdit *>()->palette().color(QPalette::Text), QColor(Qt::red));
        // The line keeps its article, in case sorting stores the row now.
        QCOMPARE(pRejilla->data(1, 0).toInt(), nArticulo);
        // Leaves the page and comes back, which hides the editor and takes its focus. The refused
        // text has to outlast this too, as the second round checks.
        pestanas.setCurrentIndex(1);
        pestanas.setCurrentIndex(0);
    }
    // The unknown name keeps the row open until it is corrected or forgotten.
    QCOMPARE(pRejilla->TerminaEdicion(VCPVControl::eFilas), VCPVControl::eSigue);
    OlvidaLoTecleadoEn(pRejilla.get());                   // as a form does when it hides a field
    pRejilla->TerminaEdicion(VCPVControl::eFilas);
    QCOMPARE(pRejilla->data(1, 0).toInt(), nArticulo);
    Tecla(Qt::Key_Escape);                                // closes the drop-down list
    Tecla(Qt::Key_Escape);
    QVERIFY(!pRejilla->GetModelo()->GetFichaEdicion());
    QCOMPARE(pRejilla->data(1, 0).toInt(), nArticulo);
    // A known name sets its article. With an empty text nothing is typed, and the line keeps the
    // article it had.
    for (auto const &[pszNombre, nHallado] : {std::pair("Filtro de aceite 2", 2), {"", nArticulo}}) {
        teclea(pszNombre);                                // without typing, the line doesn't change
        Tecla(Qt::Key_Tab);
        QCOMPARE(pRejilla->GetVista()->currentIndex().column(), 2);
        QCOMPARE(pRejilla->data(1, 0).toInt(), nHallado);
        Tecla(Qt::Key_Escape);
    }
}

// With automatic completion a part of the name is enough. But a full name is preferred to a longer one with the same key,
// and among full names the one with the same upper and lower case.
void tst_VCPVControlRejilla::articuloPorNombreEntero()
{
    VCClientFicha articulo(m_taller.m_pRaiz, GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "ARTICULOS")->GetFullID());
    const int nNombre = articulo.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("NAME"));
    // Gives the article with this code another name on the server, and tells whether that worked.
    const auto llama = [&](char const *pszCodigo, QString const &szNombre) {
        const bool bLeido = articulo.BuscaLeeCodigo(pszCodigo, 0);
        articulo.SetCampo(nNombre, szNombre);
        return bLeido && articulo.Modificar(0);
    };
    QVERIFY(llama("1", "Filtro de aceite 22") && llama("3", "FILTRO de aceite 22"));
    // Puts the two names back, since other tests look for these articles by name.
    const auto devuelve = qScopeGuard([&] { llama("1", "Filtro de aceite 1") && llama("3", "Filtro de aceite 3"); });
    const Control pRejilla = Abre("LINEAS", "ORDENES", "REJ_LINEAS");
    // Filtro de aceite 2 finds article 2 although two longer names begin with it. The two names
    // ending in 22 differ in case, and each finds its own article. Filtro de aceite is no full
    // name, so as a part it finds article 1.
    for (auto const &[szNombre, nArticulo] : {std::pair("Filtro de aceite 2", 2), {"Filtro de aceite 22", 1}, {"FILTRO de aceite 22", 3}, {"Filtro de aceite", 1}, {"Filtro de aceite X", 0}}) {
        pRejilla->editItem(1, 1);
        // The cast to a reference throws if the focus is in another kind of widget, so a wrong
        // focus can't go unnoticed.
        dynamic_cast<VCEdicionBuscadora &>(*QApplication::focusWidget()).SetAutocompletar(true);
        Teclea(pRejilla, szNombre);
        Tecla(Qt::Key_Tab);
        QCOMPARE(pRejilla->data(1, 0).toInt(), nArticulo);
        Tecla(Qt::Key_Escape);
    }

    QVERIFY(llama("3", "Filtro de aceite 22"));           // article 3 now has the same name as article 1
    // The line gets article 3 by its code first. Of two articles with the same name, the one
    // already in the line must win.
    pRejilla->editItem(1, 0);
    Teclea(pRejilla, "3");
    Tecla(Qt::Key_Tab);
    auto &nombre = dynamic_cast<VCEdicionBuscadora &>(*QApplication::focusWidget());
    nombre.SetAutocompletar(true);
    Teclea(pRejilla, "Filtro de aceite 22x");
    QTRY_COMPARE(pRejilla->data(1, 0).toInt(), 0);        // looked up, and not found
    Tecla(Qt::Key_Backspace);
    Tecla(Qt::Key_Tab);
    // The letter too many had cleared the article. With the name complete again, the line must
    // return to 3 and not to the first match, 1.
    QCOMPARE(pRejilla->data(1, 0).toInt(), 3);
    pRejilla->editItem(1, 1);
    dynamic_cast<VCEdicionBuscadora &>(*QApplication::focusWidget()).SetAutocompletar(true);
    Teclea(pRejilla, "Filtro de aceite");                 // only a part of the name
    Tecla(Qt::Key_Tab);
    QCOMPARE(pRejilla->data(1, 0).toInt(), 1);
}

// The drop-down list of a cell gets the keys before the cell does.
void tst_VCPVControlRejilla::articuloDeLaLista()
{
    VCMapObjeto *pArticulos = m_pEditable->GetCaja()->NewObjeto(EMITipoMapObjeto::Rejilla);
    static_cast<VCMapObjDeTabla *>(pArticulos)->SetTablaAsociada(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "ARTICULOS")->GetFullID());
    SetContenidoCuerpoColumna(pArticulos->NewObjeto(EMITipoMapObjeto::Columna), VCFormula("#NAME"));
    VCMapObjeto *pColumna = GetColumnaRejilla(m_taller.Objeto(EMITipoMapObjeto::Rejilla, "REJ_LINEAS"), 0);
    // Gives the code column a drop-down grid that shows the names of the articles.
    SetIDObjetoPVCListaColumna(pColumna, VCIdentificadorTotal(EMITipoMapObjeto::Rejilla, pArticulos->GetFullID()));

    const Control pRejilla = Abre("LINEAS", "ORDENES", "REJ_LINEAS");
    pRejilla->editItem(2, 0);
    const int nArticulo = pRejilla->data(2, 0).toInt();
    auto *pEdit = qobject_cast<VBoundFieldEdit *>(QApplication::focusWidget());
    QVERIFY(pEdit);
    const QPointer<VBoundFieldEdit> editor(pEdit);
    QTest::keyClick(pEdit, Qt::Key_F4);
    QTRY_VERIFY(pEdit->EsVisibleVistaDatos());
    // Down goes to the article after the current one, and Return takes it. The same Return must
    // not close the cell as well.
    QTest::keyClick(pEdit, Qt::Key_Down);
    QTest::keyClick(pEdit, Qt::Key_Return);
    QCoreApplication::processEvents();
    QVERIFY(editor && !editor->EsVisibleVistaDatos());
    QCOMPARE(pRejilla->data(2, 0).toInt(), nArticulo + 1);
    // On the offscreen platform, no window is active after a popup.
    QApplication::setActiveWindow(pRejilla.get());
    pEdit->setFocus();
    QTest::keyClick(pEdit, Qt::Key_F4);
    QVERIFY(editor->EsVisibleVistaDatos());
    // The first Escape closes the list and leaves the row open. The second one discards the row
    // and with it the article chosen above.
    QTest::keyClick(pEdit, Qt::Key_Escape);
    QVERIFY(editor && !editor->EsVisibleVistaDatos() && pRejilla->GetModelo()->GetFichaEdicion());
    QTest::keyClick(pEdit, Qt::Key_Escape);
    QVERIFY(!pRejilla->GetModelo()->GetFichaEdicion());
    QCOMPARE(pRejilla->data(2, 0).toInt(), nArticulo);

    // While the drop-down list has the focus, the system sends a scanner's keys to the window of the list.
    // They mustn't get lost when the list closes.
    QCoreApplication::processEvents();
    pRejilla->editItem(2, 0);
    pEdit = static_cast<VBoundFieldEdit *>(QApplication::focusWidget());
    // The connection lasts as long as this object. The handler destroys it, so it reacts to the
    // first change of window and not to later ones.
    auto pPantalla = std::make_unique<QObject>();
    connect(qApp, &QGuiApplication::focusWindowChanged, pPantalla.get(), [&](QWindow *pLista) {
        const auto manda = [pLista] {
            if (pLista->isVisible())
                ::Teclea(pLista, Qt::Key_7);
        };
        // Sent from the event loop and not inside the change of focus. The key then comes when the
        // list's window has the focus, if it is still visible.
        QMetaObject::invokeMethod(pLista, manda, Qt::QueuedConnection);
        pPantalla.reset();
    });
    QTest::keyClick(pEdit, Qt::Key_1);
    ::Teclea(pRejilla->windowHandle(), Qt::Key_F4);                          // closes the list after the other key
    QWindowSystemInterface::sendWindowSystemEvents(QEventLoop::AllEvents);
    // The 1 was typed into the cell and the 7 into the window of the list, and the cell must have
    // received both in this order.
    QTRY_COMPARE(pEdit->text(), QString("17"));
}

// The arrow keys lead to another row, unless the cell's text isn't a number. After Return, keys search for a row
// and don't change any, however fast they come.
void tst_VCPVControlRejilla::flechas()
{
    const Control pRejilla = Abre("LINEAS", "ORDENES", "REJ_LINEAS");
    pRejilla->editItem(1, 2);
    // Not a number, so Up must stay in row 1. Without the x it is 12, and Up stores the row on its
    // way to row 0.
    Teclea(pRejilla, "12x");
    Tecla(Qt::Key_Up);
    QCOMPARE(pRejilla->GetVista()->currentIndex().row(), 1);
    Tecla(Qt::Key_Backspace);
    Tecla(Qt::Key_Up);
    QCOMPARE(pRejilla->GetVista()->currentIndex().row(), 0);
    QTRY_COMPARE(pRejilla->data(1, 2).toInt(), 12);
    const int nPrimera = pRejilla->data(0, 2).toInt();
    // Sent to the window in one go, without waiting for the editor to close after the first
    // Return. A digit that still reached the editor would change a quantity.
    for (const int nTecla : {int(Qt::Key_Return), int(Qt::Key_1), int(Qt::Key_9), int(Qt::Key_Return)})
        ::Teclea(pRejilla->windowHandle(), nTecla);
    QTRY_COMPARE(pRejilla->GetVista()->currentIndex().row(), 1);
    // Gives a late editor time to open before the check that there is none.
    QTest::qWait(50);
    QVERIFY(!pRejilla->GetCurrentControlEdicion());
    QCOMPARE(pRejilla->data(0, 2).toInt(), nPrimera);
    QCOMPARE(pRejilla->data(1, 2).toInt(), 12);
}

// The form locks its order in a transaction. The lines in its grid belong to the same transaction.
void tst_VCPVControlRejilla::lineaEnFormulario()
{
    // A form needs a processor with its record: the order is read by its code before the form is
    // created.
    auto *pOrden = new VCProcesadorFichaClient(m_taller.m_pRaiz, GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "ORDENES")->GetFullID());
    pOrden->InitObjetoMain(m_taller.Objeto(EMITipoMapObjeto::Formulario, "F_ORDEN"));
    QVERIFY(pOrden->GetClientFicha()->BuscaLeeCodigo("9", 0));
    const std::unique_ptr<VCPVControl> pFormulario(VCPVControl::CrearPVC(pOrden, false, nullptr, nullptr));
    QVERIFY(pFormulario);
    pFormulario->resize(900, 600);
    pFormulario->show();
    QApplication::setActiveWindow(pFormulario.get());
    auto *pRejilla = pFormulario->findChild<VCPVControlRejilla *>();
    QVERIFY(pRejilla && pRejilla->GetTransaccionEnCurso());
    const int nAntes = pRejilla->listSize();
    pRejilla->setFocus();
    Tecla(Qt::Key_Insert);
    // Teclea takes the owning pointer of a grid, but this grid belongs to the form, so the keys
    // are sent directly.
    QTest::keyClicks(QApplication::focusWidget(), "5");
    Tecla(Qt::Key_Tab);
    Tecla(Qt::Key_Tab);
    QTest::keyClicks(QApplication::focusWidget(), "3");
    Tecla(Qt::Key_Return);
    QTRY_VERIFY(!pRejilla->GetModelo()->GetFichaEdicion());
    QCOMPARE(pRejilla->listSize(), nAntes + 1);
    QCOMPARE(pRejilla->data(nAntes, 2).toString(), QString("3"));
    // A copy of the list's record, so reading another address doesn't move the one that the grid
    // works with.
    VCClientFicha linea(*pRejilla->GetModelo()->GetLista()->GetClientFicha());
    QVERIFY(linea.Leer(pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(unsigned(nAntes))));
    VCDato orden;
    linea.GetCampo(QString("ORDENES.ID"), orden);
    // Nobody typed the order. The new line took it from the form in which the grid lies.
    QCOMPARE(orden.GetTexto(), QString("9"));
    QVERIFY(pRejilla->GetTransaccionEnCurso());                              // still the form's transaction

    // A line that was just added can be edited again within the same transaction.
    pRejilla->editItem(nAntes, 2);
    QTest::keyClicks(QApplication::focusWidget(), "4");
    Tecla(Qt::Key_Return);
    QTRY_COMPARE(pRejilla->data(nAntes, 2).toString(), QString("4"));
    QVERIFY(!pRejilla->GetModelo()->GetFichaEdicion());

    QVERIFY(pRejilla->GetModelo()->AddNuevaFicha());
    // The new row contains only its order, so it isn't stored.
    QVERIFY(pRejilla->GetModelo()->submit());
    QCOMPARE(pRejilla->listSize(), nAntes + 1);

    // The form shows the cell that prevents the order from being saved.
    pRejilla->editItem(nAntes, 2);
    QTest::keyClicks(QApplication::focusWidget(), "4 4");
    const QPointer<QWidget> pEditor = QApplication::focusWidget();
    // Another page of the form hides the grid and its open cell. When the form is to be saved, it
    // has to bring the page back and put the focus on that cell.
    pFormulario->findChild<QTabWidget *>()->setCurrentIndex(1);
    QVERIFY(!pRejilla->isVisible());
    QVERIFY(pFormulario->TerminaEdicion(VCPVControl::eGuarda) == VCPVControl::eSigue);
    QVERIFY(pEditor && pEditor->hasFocus() && pEditor->isVisible());
}

// Another client has changed the same field. After a message the cell opens again: the user can keep the other
// client's value (Escape) or overwrite it (Return).
void tst_VCPVControlRejilla::conflicto()
{
    for (const bool bInsiste : {false, true}) {
        const Control pRejilla = AbreEditable();
        const unsigned int nDir = pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(3);
        // The rounds use different names, so the other client makes a real change in both of them.
        const QString szSuyo = bInsiste ? "Suyo 2" : "Suyo 1";
        m_mensajes.clear();
        pRejilla->editItem(3);
        Teclea(pRejilla, "Mio");
        // Another process writes the record while the cell is open here, so the server holds a
        // newer value than the one the edit started from.
        QCOMPARE(QProcess::execute(qEnvironmentVariable("BIN") + "/taller",
                                   {"set", m_taller.GetUrl().toString(), "CLIENTES", Guardado(nDir, "ID"), "NAME", szSuyo}), 0);
        Tecla(Qt::Key_Return);
        QTRY_VERIFY(qobject_cast<QLineEdit *>(pRejilla->GetCurrentControlEdicion()));
        // The message tells the user the other client's value, so the choice is an informed one.
        QVERIFY2(m_mensajes.join("").contains("Nombre: " + szSuyo), qPrintable(m_mensajes.join("")));
        Tecla(bInsiste ? Qt::Key_Return : Qt::Key_Escape);
        QTRY_VERIFY(!pRejilla->GetModelo()->GetFichaEdicion());
        QCOMPARE(Guardado(nDir, "NAME"), bInsiste ? "Mio" : szSuyo);
    }
}

void tst_VCPVControlRejilla::otroClienteCambia()
{
    const Control pRejilla = Abre("CLIENTES", "ID", "REJ_CLIENTES");
    const QString szCodigo = pRejilla->data(9, 0).toString();
    QCOMPARE(QProcess::execute(qEnvironmentVariable("BIN") + "/taller", {"set", m_taller.GetUrl().toString(), "CLIENTES", szCodigo, "NAME", "Otra"}), 0);
    // Asks the server for the changes of others at once instead of waiting for the next regular
    // check. Refrescar then shows them.
    QVERIFY(GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos());
    pRejilla->Refrescar();
    QTRY_COMPARE(Texto(pRejilla, 9, 1), QString("Otra"));
}

void tst_VCPVControlRejilla::eligeEnDialogo()
{
    for (const bool bElige : {true, false}) {
        VCRejillaDlg dialogo(nullptr, true);
        QVERIFY(dialogo.Init(m_taller.Lista("VEHICULOS", "ID", m_taller.Objeto(EMITipoMapObjeto::Rejilla, "REJ_LINEAS"))));
        // exec blocks, so the keys are scheduled before it and come when the dialog's event loop
        // runs.
        QTimer::singleShot(0, &dialogo, [&] {
            dialogo.GetPVC()->SetCurrentPundir(4);
            QTest::keyClick(dialogo.GetPVC()->GetWidgetMain(), bElige ? Qt::Key_Return : Qt::Key_Escape);
        });
        // Return accepts the dialog and gives 1, Escape rejects it and gives 0. The position is
        // set in both cases, so the caller must look at the result before using it.
        QCOMPARE(dialogo.exec(), int(bElige));
        QCOMPARE(dialogo.GetPVC()->GetCurrentPundir(), 4u);
    }

    VCRejillaDlg dialogo(nullptr);
    QVERIFY(dialogo.Init(m_taller.Lista("CLIENTES", "ID", m_pEditable)));
    auto *pRejilla = static_cast<VCPVControlRejilla *>(dialogo.GetPVC());
    // This dialog shows a list and isn't for choosing. Closing its window with an open cell has to
    // store the row, as there is no Return key to do it.
    QTimer::singleShot(0, &dialogo, [&] {
        pRejilla->editItem(4);
        QTest::keyClicks(pRejilla->GetCurrentControlEdicion(), "En un cuadro");
        dialogo.close();                                  // this stores the typed text
    });
    dialogo.exec();
    QCOMPARE(Guardado(pRejilla->GetDirActual(), "NAME"), QString("En un cuadro"));
}

// Adds an instruction under a process or under another instruction and returns it, so that calls
// can be nested: the inner call gives the parent, the outer one its child. Parameters are numbered
// from 1, hence i + 1.
static VCMapObjeto *Instruccion(VCMapObjeto *pEn, EMIComandoInstruccion eComando, QStringList const &parametros)
{
    VCMapObjeto *pInstruccion = pEn->NewObjeto(EMITipoMapObjeto::Instruccion);
    SetComandoInstruccion(pInstruccion, eComando);
    for (int i = 0; i < parametros.size(); i++)
        SetParamInstruccion(pInstruccion, i + 1, parametros.at(i));
    return pInstruccion;
}

// Instructions for the record that the user selects, and for the record that is being edited.
void tst_VCPVControlRejilla::procesos()
{
    using C = EMIComandoInstruccion;
    VCMapObjeto *pProceso = m_pEditable->GetCaja()->NewObjeto(EMITipoMapObjeto::Proceso);
    static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(m_tabla);
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    // This grid has no forms, because activating a record would open them.
    VCMapObjeto *pRejillaElegir = m_pEditable->GetCaja()->NewObjeto(EMITipoMapObjeto::Rejilla);
    static_cast<VCMapObjDeTabla *>(pRejillaElegir)->SetTablaAsociada(m_tabla);
    SetContenidoCuerpoColumna(pRejillaElegir->NewObjeto(EMITipoMapObjeto::Columna), VCFormula("#NAME"));
    const QString szRejilla = pRejillaElegir->GetFullID().GetTexto();
    // The message is a child of the selection, so it runs for the chosen record and shows that
    // record's code.
    Instruccion(Instruccion(pProceso, C::SeleccionarFichaDeLista, {szRejilla}), C::Mensaje, {"#ID"});
    const std::unique_ptr<VCProcesadorListaClient> pLista(m_taller.Lista("CLIENTES", "ID", pProceso));
    m_mensajes.clear();
    // Has to be set before the process runs, because the process waits inside the dialog that this
    // function answers.
    AlAbrirDialogo([](QWidget *pAbierto) {
        auto *pDialogo = qobject_cast<VCRejillaDlg *>(pAbierto);
        QVERIFY(pDialogo);
        pDialogo->GetPVC()->SetCurrentPundir(6);
        QTest::keyClick(pDialogo->GetPVC()->GetWidgetMain(), Qt::Key_Return);
    });
    QVERIFY(pLista->EjecutarProceso(pProceso, nullptr, nullptr));
    QCOMPARE(m_mensajes, QStringList("7"));
    // Position 6 holds client 7. The list keeps the chosen position after the process.
    QCOMPARE(pLista->m_nDirActual, 6);

    VCMapObjeto *pOtro = m_pEditable->GetCaja()->NewObjeto(EMITipoMapObjeto::Proceso);
    static_cast<VCMapObjDeTabla *>(pOtro)->SetTablaAsociada(m_tabla);
    pOtro->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    // The outer instruction makes the record in the open row the current one for its child. The
    // value is a formula, so the text needs quotes of its own.
    Instruccion(Instruccion(pOtro, C::InterfazObtenerFichaEdicionRejilla, {QString()}), C::ModificarCampo, {"NAME", "\"De un proceso\""});
    const Control pRejilla = AbreEditable();
    pRejilla->editItem(4, eNif);
    // The process must run in the grid's own processor to reach the record that is being edited
    // there.
    VCProcesador *pHijo = pRejilla->GetProcesadorInterno();
    pHijo->EjecutarSubProceso(pOtro);
    // The cursor is in the tax number, but the name in the same row changes at once. The row stays
    // open with the new value, and Escape discards it, so the database isn't altered.
    QCOMPARE(Texto(pRejilla, 4, eNombre), QString("De un proceso"));
    QVERIFY(pRejilla->GetModelo()->GetFichaEdicion());
    Tecla(Qt::Key_Escape);
}

QTEST_MAIN(tst_VCPVControlRejilla)
#include "tst_vcpvcontrolrejilla.moc"
