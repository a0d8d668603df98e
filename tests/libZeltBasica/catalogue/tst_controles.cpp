/*
 * Checks how forms, controls and their pages behave in the catalogue: which properties they show,
 * which choices they offer, and what happens to stored values when a type or a link changes. Each
 * test makes its own SolucionPrueba, adds tables, fields and forms to it, changes them through the
 * free Set functions and compares what the Get functions, IsVisiblePropiedad and Elecciones then
 * return. Nothing is shared between tests, so counts of choices and generated identifiers depend
 * only on what the test itself created. Order matters inside a test, because many steps check what
 * the previous change left behind.
 */
#include "catalogue/forms/control.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/frames/marco.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/forms/svgcontrol.h"
#include "flujo.h"
#include "solucionprueba.h"
#include <QDateTimeEdit>
#include <QtTest/QTest>

// Qt Test runs the private slots as tests, and a slot ending in _data fills the table of rows for
// the slot with the same name. The class is defined in a .cpp, so the moc output has to be
// included at the end of the file.
class tst_Controles : public QObject
{
    Q_OBJECT
private slots:
    void formularioNuevo();
    void cambioDeTipo();
    void objetoDibujoNuevo();
    void otroTipoYVuelta();
    void filasVisibles_data();
    void filasVisibles();
    void comandoDeBoton();
    void cadenaDeObjetos();
    void controlDeCampo_data();
    void controlDeCampo();
    void fechasEnteras();
    void etiquetaDePuntero();
    void enlaceDelContenido();
    void fichaExtension();
    void paginas();
    void fueraDeRango();
};

// Creates the control first and gives it a type afterwards, so even the first type goes through
// SetTipoControl and whatever that function resets. Tests that need the defaults of a type rely on
// this.
static VCMapObjeto *Control(VCMapObjeto *pFormulario, EMITipoControl eTipo)
{
    VCMapObjeto *pControl = pFormulario->NewObjeto(EMITipoMapObjeto::Control);
    SetTipoControl(pControl, eTipo);
    return pControl;
}

void tst_Controles::formularioNuevo()
{
    SolucionPrueba solucion;
    VCMapObjeto *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario);
    QCOMPARE(QSize(GetAnchoFormulario(pFormulario), GetAltoFormulario(pFormulario)), QSize(500, 300));
    QCOMPARE(GetMargenInferiorFormulario(pFormulario), -1);
    QVERIFY(GetColorFondoFormulario(pFormulario) == VCColor(QPalette::Window));
    // The margin is set while the form has no layout, when its row is hidden. Hiding a row doesn't
    // erase its value: the 7 must survive the change to Grid and back to Ninguno.
    SetMargenInferiorFormulario(pFormulario, 7);
    QVERIFY(!pFormulario->IsVisiblePropiedad(FilaFormulario::MargenInferior));
    SetTipoLayoutFormulario(pFormulario, EMITipoLayout::Grid);
    QVERIFY(pFormulario->IsVisiblePropiedad(FilaFormulario::MargenInferior));
    SetTipoLayoutFormulario(pFormulario, EMITipoLayout::Ninguno);
    QCOMPARE(GetMargenInferiorFormulario(pFormulario), 7);
    QVERIFY(!pFormulario->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Control));       // only the designer adds controls

    VCIdentificadorRef tabla;
    QCOMPARE(pFormulario->GetOrigen(tabla), EMIOrigenDeDatos::Ninguno);
    VCMapObjeto const *pTabla = solucion.Tabla("CLIENTE");
    // A form made for a table takes its data from a record of it, and GetOrigen then also fills
    // its output argument with the full identifier of the table. Without a table the origin is
    // Ninguno.
    QCOMPARE(solucion.Nuevo(EMITipoMapObjeto::Formulario, pTabla)->GetOrigen(tabla), EMIOrigenDeDatos::Ficha);
    QCOMPARE(tabla, pTabla->GetFullID());
}

void tst_Controles::cambioDeTipo()
{
    SolucionPrueba solucion;
    VCMapObjeto *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario);
    VCMapObjeto *pControl = Control(pFormulario, EMITipoControl::SeparadorDeFormularios);
    QVERIFY(pControl->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Subcontrol));
    pControl->NewObjeto(EMITipoMapObjeto::Subcontrol);
    // Splitter also works with subcontrols, so the one made under the previous type is kept. A
    // button has none, so the next change of type must delete it, or the box would keep children
    // that the control can't use.
    SetTipoControl(pControl, EMITipoControl::Splitter);
    QCOMPARE(pControl->GetNumeroObjetos(EMITipoMapObjeto::Subcontrol), 1);
    SetTipoControl(pControl, EMITipoControl::Boton);
    QCOMPARE(pControl->GetNumeroObjetos(EMITipoMapObjeto::Subcontrol), 0);
    // Changing the type also loads the default colours of the new type. A clock gets a fixed base
    // colour instead of one from the palette, which is why the test reads a QColor for the active
    // group.
    SetTipoControl(pControl, EMITipoControl::Reloj);
    QCOMPARE(GetColorBaseControl(pControl).getColor(QPalette::Active), QColor(48, 88, 80));

    // The choices are sorted by their text, not by the value of the type, so a position in this
    // list can't be used as a type. The comparison is that of QString, by character code and not
    // by the rules of a language.
    const QStringList tipos = Elecciones(pControl, FilaControl::Tipo);
    QCOMPARE(tipos.size(), 45);
    QVERIFY(!tipos.contains("Pelicula"));
    QVERIFY(std::is_sorted(tipos.begin(), tipos.end()));
    SetTipoControl(pControl, EMITipoControl::Layout);
    // The choices of one row depend on the type of the control: a layout control gets three kinds
    // of layout and a group box four. The options of the HTML viewer below are also specific to
    // that type.
    QCOMPARE(Elecciones(pControl, FilaControl::TipoDeLayout), QStringList({"Horizontal", "Vertical", "Grid"}));
    SetTipoControl(pControl, EMITipoControl::CajaDeGrupo);
    QCOMPARE(Elecciones(pControl, FilaControl::TipoDeLayout).size(), 4);
    SetTipoControl(pControl, EMITipoControl::VisorHTML);
    QCOMPARE(Elecciones(pControl, FilaControl::Opciones), QStringList({"Contenido=Url", "Contenido=Texto Html"}));
    QCOMPARE(Elecciones(pControl, FilaControl::BarraDeHerramientas), QStringList({"Ninguna", "Iconos"}));
}

void tst_Controles::objetoDibujoNuevo()
{
    SolucionPrueba solucion;
    VCMapObjeto *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario);
    // The drawing object starts opaque and with the Base colour, unlike the calendar in the next
    // test, which is transparent and uses Window. That difference makes it a good intermediate
    // type there.
    VCMapObjeto *pControl = Control(pFormulario, EMITipoControl::ObjetoDibujo);
    QVERIFY(GetFondoOpacoControl(pControl));
    QVERIFY(GetColorBackgroundControl(pControl) == VCColor(QPalette::Base));
}

void tst_Controles::otroTipoYVuelta()
{
    SolucionPrueba solucion;
    VCMapObjeto *pControl = Control(solucion.Nuevo(EMITipoMapObjeto::Formulario), EMITipoControl::Calendario);
    SetRectControl(pControl, 0, 0, 200, 150);
    // Each of these types can leave its own colours or opacity in the control. Going back to
    // Calendario must restore all three defaults, so a user who tries another type and returns
    // doesn't keep its look. The same control goes through the whole loop, so leftovers would also
    // reach later passes.
    for (const EMITipoControl eOtro : {EMITipoControl::ObjetoDibujo, EMITipoControl::Reloj, EMITipoControl::Manometro}) {
        SetTipoControl(pControl, eOtro);
        SetTipoControl(pControl, EMITipoControl::Calendario);
        QVERIFY(GetColorBackgroundControl(pControl) == VCColor(QPalette::Window));
        QVERIFY(GetColorBaseControl(pControl) == VCColor(QPalette::Base));
        QVERIFY(!GetFondoOpacoControl(pControl));
    }
}

void tst_Controles::filasVisibles_data()
{
    QTest::addColumn<int>("tipo");
    QTest::addColumn<QList<int>>("filas");                          // visible properties from row 6 on, in a form without a layout
    // Types and rows are written as plain numbers, not as enum names, so the test also fails if
    // someone renumbers either enum. A new property inserted before the end shifts the later rows
    // and needs new lists here.
    QTest::newRow("spacer") << 23 << QList<int> {23, 24, 71};
    QTest::newRow("layout") << 22 << QList<int> {23, 24, 65};
    QTest::newRow("button") << 5 << QList<int> {6, 7, 8, 13, 19, 20, 21, 22, 28, 29, 34, 38, 39, 44, 51, 74};
    QTest::newRow("number") << 8 << QList<int> {6, 7, 8, 9, 12, 13, 17, 18, 19, 20, 21, 22, 23, 24, 74, 76, 80, 82, 83, 84, 85, 86};
    QTest::newRow("data view") << 16 << QList<int> {6, 7, 8, 10, 11, 12, 21, 55, 74, 93};
    QTest::newRow("SVG dial") << 37 << QList<int> {7, 8, 12, 13, 21, 28, 29, 40, 41, 74};
    QTest::newRow("last sort") << 45 << QList<int> {6, 7, 8, 10, 11, 21, 33, 54, 74};
}

void tst_Controles::filasVisibles()
{
    QFETCH(int, tipo);
    QFETCH(QList<int>, filas);
    SolucionPrueba solucion;
    VCMapObjeto *pControl = Control(solucion.Nuevo(EMITipoMapObjeto::Formulario), EMITipoControl(tipo));
    QList<int> visibles;
    // The upper limit is the real number of properties, so a property added at the end is checked
    // too: if it shows up for one of these types, the lists no longer match. The first six rows, 0
    // to 5, aren't compared.
    for (int i = 6; i < VCMapObjeto::GetNumeroPropiedades(EMITipoMapObjeto::Control); i++) {
        if (pControl->IsVisiblePropiedad(i))
            visibles.append(i);
    }
    QCOMPARE(visibles, filas);
    // Row 6 is visible exactly when the control can be selected with the tab key. The button lists
    // it and must be selectable; the spacer starts at 23 and the SVG dial at 7, so they must not
    // be.
    QCOMPARE(EsSeleccionableTabControl(pControl), filas.contains(6));
}

void tst_Controles::comandoDeBoton()
{
    SolucionPrueba solucion;
    VCMapObjeto *pBoton = Control(solucion.Nuevo(EMITipoMapObjeto::Formulario), EMITipoControl::Boton);
    VCMapObjeto const *pProceso = solucion.Nuevo(EMITipoMapObjeto::Proceso);
    SetComandoControl(pBoton, EMIComandosControl::EjecutarProceso);
    // The choices for the object follow the command: with EjecutarProceso and a single process in
    // the solution, there is one entry.
    QCOMPARE(Elecciones(pBoton, FilaControl::ObjetoComando).size(), 1);
    SetIdObjetoComandoControl(pBoton, IdTotal(pProceso));
    QCOMPARE(GetMapObjetoComandoControl(pBoton), pProceso);
    // A command that doesn't run a process doesn't necessarily clear the object: after
    // MoverseAHermano and back, the process is still there. Accion does clear it, so the last
    // check finds an empty identifier.
    SetComandoControl(pBoton, EMIComandosControl::MoverseAHermano);
    SetComandoControl(pBoton, EMIComandosControl::EjecutarProceso);
    QVERIFY(GetMapObjetoComandoControl(pBoton));
    SetComandoControl(pBoton, EMIComandosControl::Accion);
    QVERIFY(GetIdObjetoComandoControl(pBoton).IsEmpty());

    // The menu only has a meaning while the type is Personalizado. Going back to PorDefecto must
    // empty it, otherwise the control would keep a reference to a menu that it doesn't use.
    SetTipoMenuContextoControl(pBoton, EMITipoMenuContexto::Personalizado);
    SetMenuContextoControl(pBoton, solucion.Nuevo(EMITipoMapObjeto::Menu)->GetFullID());
    SetTipoMenuContextoControl(pBoton, EMITipoMenuContexto::PorDefecto);
    QVERIFY(GetMenuContextoControl(pBoton).IsEmpty());
}

void tst_Controles::cadenaDeObjetos()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pTabla = solucion.Tabla("CLIENTE");
    VCMapObjeto *pVista = Control(solucion.Nuevo(EMITipoMapObjeto::Formulario), EMITipoControl::VistaDeDatos);
    VCMapObjeto const *pBusqueda = solucion.Nuevo(EMITipoMapObjeto::Busqueda, pTabla);
    VCMapObjeto const *pRejilla = solucion.Nuevo(EMITipoMapObjeto::Rejilla, pTabla);
    // The objects of a data view form a chain in which each one depends on the one before. While
    // the first is empty, the second row stays hidden and offers nothing.
    QVERIFY(!pVista->IsVisiblePropiedad(FilaControl::Objeto2));
    QVERIFY(Elecciones(pVista, FilaControl::Objeto2).isEmpty());
    // Three objects fill positions 0 to 2, so the row for the fourth appears, ready for the next
    // one, and the fifth stays hidden. The same grid appears twice, and the final object is the
    // last of the chain, not the first.
    SetIdObjetosControl(pVista, {IdTotal(pBusqueda), IdTotal(pRejilla), IdTotal(pRejilla)});
    QVERIFY(pVista->IsVisiblePropiedad(FilaControl::Objeto4) && !pVista->IsVisiblePropiedad(FilaControl::Objeto5));
    QCOMPARE(GetMapObjetoPVCFinalControl(pVista), pRejilla);
    // After the search, users can choose objects that show a list of its table.
    QVERIFY(Elecciones(pVista, FilaControl::Objeto2).contains(Elecciones(pVista, FilaControl::Objeto3).value(1)));

    // Emptying the first object empties the rest, since they depended on it. The list passed to
    // GetIdObjetosControl starts with one element to show that the function replaces its content
    // instead of appending.
    SetIdObjetoControl(pVista, 0, VCIdentificadorTotal());
    QList<VCIdentificadorTotal> ids {IdTotal(pRejilla)};
    GetIdObjetosControl(pVista, ids);
    QVERIFY(ids.isEmpty());
    QVERIFY(GetIdObjetoControl(pVista, 2).IsEmpty());
    QVERIFY(!GetMapObjetoPVCFinalControl(pVista));
    // Positions outside the chain don't fail loudly: setting position 10 returns false, and
    // reading position -1 gives an empty identifier.
    QVERIFY(!SetIdObjetoControl(pVista, 10, IdTotal(pRejilla)));
    QVERIFY(GetIdObjetoControl(pVista, -1).IsEmpty());
}

void tst_Controles::controlDeCampo_data()
{
    QTest::addColumn<int>("tipoCampo");
    QTest::addColumn<int>("tipo");
    QTest::addColumn<QString>("id");
    QTest::addColumn<bool>("derecha");
    // The last column serves two checks: right alignment and fixed width in a layout. Both apply
    // to the edit of a number only; the label of the same numeric field has neither. The prefix of
    // the identifier comes from the type of control, ED_ for edits and NF_ for labels.
    QTest::newRow("edit of a number") << int(EMITipoCampo::Numerico) << int(EMITipoControl::EdicionNumerica) << "ED_IMPORTE" << true;
    QTest::newRow("edit of a text") << int(EMITipoCampo::Alfa256) << int(EMITipoControl::EdicionAlfabetica) << "ED_IMPORTE" << false;
    QTest::newRow("label") << int(EMITipoCampo::Numerico) << int(EMITipoControl::NombreDeCampo) << "NF_IMPORTE" << false;
}

void tst_Controles::controlDeCampo()
{
    QFETCH(int, tipoCampo);
    QFETCH(int, tipo);
    QFETCH(QString, id);
    QFETCH(bool, derecha);
    SolucionPrueba solucion;
    VCMapObjeto *pTabla = solucion.Tabla("FACTURA");
    VCMapObjeto *pCampo = solucion.Campo(pTabla, "IMPORTE", EMITipoCampo(tipoCampo));
    // The name differs from the identifier only in its case, which is enough to tell them apart:
    // the control takes its name from "Importe" and its identifier from "IMPORTE".
    pCampo->SetNombre("Importe");
    VCMapObjeto *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario, pTabla);
    int nAncho = 0, nAlto = 0;
    // The 77 is a requested width. A label takes it as it is, while an edit works out its own from
    // the field, so nAncho is 77 only for the label. The real size comes back in the last two
    // arguments and must match the rectangle.
    VCMapObjeto *pControl = NewMapControlDeCampo(pFormulario, EMITipoControl(tipo), pCampo, "#IMPORTE", 10, 20, 77, &nAncho, &nAlto);
    QCOMPARE(pControl->GetIdentificador().GetTexto(), id);
    QCOMPARE(pControl->GetNombre(), QString("Importe"));
    QCOMPARE(GetRectControl(pControl), QRect(10, 20, nAncho, nAlto));
    const bool bEtiqueta = tipo == int(EMITipoControl::NombreDeCampo);
    QCOMPARE(nAncho == 77, bEtiqueta);
    QCOMPARE(bEtiqueta ? GetNombreCampoControl(pControl) : GetContenidoControl(pControl).GetFormula(),
             QString(bEtiqueta ? "Importe" : "#IMPORTE"));
    QCOMPARE(GetAlineamientoHorizontalControl(pControl) == EMIAlineacionHorizontalGeneric::Derecha, derecha);
    QCOMPARE(GetAnchoEnLayoutControl(pControl) == EMITipoRedimensionEnLayoutControl::Fijo, derecha);
    // A second control for the same field can't reuse the identifier, so it gets a number at the
    // end: ED_IMPORTE is followed by ED_IMPORTE1. It is also saved below, but the control compared
    // after loading is the one at position 0.
    QCOMPARE(NewMapControlDeCampo(pFormulario, EMITipoControl(tipo), pCampo, "#IMPORTE", 0, 0, -1)->GetIdentificador().GetTexto(), id + "1");

    QByteArray ba;
    {
        // The inner block destroys the writing stream before another one reads the same bytes.
        VCFlujo flujo(&ba, QIODevice::WriteOnly);
        pFormulario->SaveBinary(flujo);
    }
    VCMapObjDeTabla leido(nullptr, EMITipoMapObjeto::Formulario);
    VCFlujo flujo(ba);
    // Reaching the end of the data matters as much as the result of LoadBinary: bytes left over
    // would mean that saving and loading don't agree on the format, and whatever is stored after
    // the form would be read from the wrong place.
    QVERIFY(leido.LoadBinary(flujo) && flujo.atEnd());
    QVERIFY(*GetControl(&leido, 0) == *pControl);
}

void tst_Controles::fechasEnteras()
{
    // Pairs each type of field with its editor and the format that the editor shows. The width
    // given to the control must leave room for the whole text plus the buttons of the editor.
    struct { EMITipoCampo eCampo; EMITipoControl eControl; char const *pszFormato; } const aCasos[] = {
        {EMITipoCampo::Fecha, EMITipoControl::EdicionFecha, "dd/MM/yyyy"},
        {EMITipoCampo::Hora, EMITipoControl::EdicionHora, "HH:mm:ss"},
        {EMITipoCampo::Tiempo, EMITipoControl::EdicionFechaHora, "dd/MM/yyyy HH:mm"},
    };
    for (auto const &caso : aCasos) {
        // A new solution for each case lets the table and the field keep the same identifiers.
        SolucionPrueba solucion;
        VCMapObjeto *pTabla = solucion.Tabla("CITA");
        VCMapObjeto const *pCampo = solucion.Campo(pTabla, "CUANDO", caso.eCampo);
        int nAncho = 0;
        NewMapControlDeCampo(solucion.Nuevo(EMITipoMapObjeto::Formulario, pTabla), caso.eControl, pCampo, "#CUANDO", 0, 0, -1, &nAncho);
        QDateTimeEdit editor;
        editor.setDisplayFormat(caso.pszFormato);
        // The needed width depends on the font and style of the machine, so it is asked of a real
        // QDateTimeEdit instead of being written as a number. The message gives the format and
        // both widths when a case fails.
        QVERIFY2(nAncho >= editor.sizeHint().width(), qPrintable(QString("%1: %2 < %3").arg(caso.pszFormato).arg(nAncho).arg(editor.sizeHint().width())));
    }
}

// The label for a master's name shows the name of the pointer field. Labels for other fields of the master don't.
void tst_Controles::etiquetaDePuntero()
{
    SolucionPrueba solucion;
    VCMapObjeto *pCliente = solucion.Tabla("CLIENTE");
    VCMapObjeto const *pNombre = solucion.Campo(pCliente, "NAME", EMITipoCampo::Alfa128);
    VCMapObjeto const *pCiudad = solucion.Campo(pCliente, "CIUDAD", EMITipoCampo::Alfa128);
    VCMapObjeto *pFactura = solucion.Tabla("FACTURA");
    solucion.Puntero(pFactura, pCliente)->SetNombre("Cliente");
    VCMapObjeto *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario, pFactura);
    VCMapObjeto const *pEtiqueta = NewMapControlDeCampo(pFormulario, EMITipoControl::NombreDeCampo, pNombre, "#CLIENTE.NAME", 0, 0, -1);
    // The path stops at the pointer: "#CLIENTE.NAME" becomes "#CLIENTE", so the label takes its
    // text from the pointer field, which was named "Cliente" above. For CIUDAD, below, the whole
    // path stays.
    QCOMPARE(GetCampoControl(pEtiqueta).GetFormula(), QString("#CLIENTE"));
    QCOMPARE(GetNombreCampoControl(pEtiqueta), QString("Cliente"));
    pEtiqueta = NewMapControlDeCampo(pFormulario, EMITipoControl::NombreDeCampo, pCiudad, "#CLIENTE.CIUDAD", 0, 0, -1);
    QCOMPARE(GetCampoControl(pEtiqueta).GetFormula(), QString("#CLIENTE.CIUDAD"));
}

void tst_Controles::enlaceDelContenido()
{
    SolucionPrueba solucion;
    VCMapObjeto *pCliente = solucion.Tabla("CLIENTE");
    solucion.Campo(pCliente, "NAME", EMITipoCampo::Alfa128);
    VCMapObjeto *pFactura = solucion.Tabla("FACTURA");
    VCMapObjeto const *pPuntero = solucion.Puntero(pFactura, pCliente);
    solucion.Campo(pFactura, "NOTA", EMITipoCampo::Alfa256);
    // The grid belongs to CLIENTE, the table that the pointer leads to, and not to the table of
    // the form. That is why it can serve as the list for choosing a customer.
    VCMapObjeto const *pLista = solucion.Nuevo(EMITipoMapObjeto::Rejilla, pCliente);
    VCMapObjeto *pEdicion = Control(solucion.Nuevo(EMITipoMapObjeto::Formulario, pFactura), EMITipoControl::EdicionAlfabetica);
    // A field of the form's own table involves no pointer: the edit can hide its text as a
    // password, but offers no list and takes no Subindexador. With "#CLIENTE.NAME" all three
    // answers are reversed.
    SetContenidoControl(pEdicion, VCFormula("#NOTA"));
    QVERIFY(pEdicion->IsVisiblePropiedad(FilaControl::Contrasena) && !pEdicion->IsVisiblePropiedad(FilaControl::VistaDeDatosDeLista));
    QVERIFY(!pEdicion->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Subindexador));
    SetContenidoControl(pEdicion, VCFormula("#CLIENTE.NAME"));
    QCOMPARE(GetCampoPunteroContenidoControl(pEdicion), pPuntero);
    QVERIFY(!pEdicion->IsVisiblePropiedad(FilaControl::Contrasena) && pEdicion->IsVisiblePropiedad(FilaControl::VistaDeDatosDeLista));
    QVERIFY(pEdicion->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Subindexador));
    VCEnumList listas;
    pEdicion->GetItemsPropiedad(FilaControl::VistaDeDatosDeLista, listas);
    QCOMPARE(listas.m_aValores.size(), 2);                                              // "none" and the grid
    QCOMPARE(listas.m_aValores[1].value<VCIdentificadorTotal>(), IdTotal(pLista));
}

// A control for an additional record uses the table of that record.
void tst_Controles::fichaExtension()
{
    SolucionPrueba solucion;
    VCMapObjeto *pCliente = solucion.Tabla("CLIENTE");
    VCMapObjeto *pFactura = solucion.Tabla("FACTURA");
    VCMapObjeto const *pPuntero = solucion.Puntero(pFactura, pCliente);
    VCMapObjeto *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario, pFactura);
    VCMapObjeto *pExtension = pFormulario->NewObjeto(EMITipoMapObjeto::FichaExtension);
    // The extension is defined by a pointer field of the form's table. The record it adds is the
    // one that field points to, here the customer of the invoice.
    pExtension->SetDataPropiedad(FilaFichaExtension::CampoPuntero, pPuntero->GetIdentificador());
    VCMapObjeto *pControl = Control(pFormulario, EMITipoControl::EdicionAlfabetica);
    QCOMPARE(GetMapTablaDelControl(pControl), pFactura);
    QCOMPARE(Elecciones(pControl, FilaControl::FichaExtension).size(), 2);
    // Until this call the control works with FACTURA, the table of the form. The control stores
    // only the identifier of the extension, and GetObjetoPropiedad must turn it back into the
    // object.
    SetIDFichaExtensionControl(pControl, pExtension->GetIdentificador());
    QCOMPARE(GetMapTablaDelControl(pControl), pCliente);
    QCOMPARE(pControl->GetObjetoPropiedad(FilaControl::FichaExtension), pExtension);

    // The condition that shows a page of the control also uses this table.
    VCMapObjeto *pPagina = Control(pFormulario, EMITipoControl::SeparadorDeFormularios)->NewObjeto(EMITipoMapObjeto::Subcontrol);
    // Starts from an empty identifier in each call, so the second check can't pass or fail because
    // of a value left by the first.
    const auto tablaDeCondicion = [pPagina] {
        VCIdentificadorRef tabla;
        pPagina->GetTablaPropiedad(FilaSubcontrol::CondicionVisible, tabla);
        return tabla;
    };
    QCOMPARE(tablaDeCondicion(), pFactura->GetFullID());
    SetIDFichaExtensionSubcontrol(pPagina, pExtension->GetIdentificador());
    QCOMPARE(tablaDeCondicion(), pCliente->GetFullID());
}

void tst_Controles::paginas()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pTabla = solucion.Tabla("CLIENTE");
    VCMapObjeto *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario, pTabla);
    VCMapObjeto *pDeTabla = solucion.Nuevo(EMITipoMapObjeto::Formulario, pTabla);
    VCMapObjeto const *pSinTabla = solucion.Nuevo(EMITipoMapObjeto::Formulario);
    VCMapObjeto *pControl = Control(pFormulario, EMITipoControl::SeparadorDeFormularios);
    VCMapObjeto *pPagina = pControl->NewObjeto(EMITipoMapObjeto::Subcontrol);
    VCEnumList lista;
    pPagina->GetItemsPropiedad(FilaSubcontrol::Formulario, lista);
    QCOMPARE(lista.m_aValores.size(), 2);                                               // the form itself isn't offered
    // Accepts the two forms in either order, as the test doesn't fix one. A form for the same
    // table and one without a table are both valid pages.
    for (QVariant const &valor : qAsConst(lista.m_aValores)) {
        const auto id = valor.value<VCIdentificadorRef>();
        QVERIFY(id == pDeTabla->GetFullID() || id == pSinTabla->GetFullID());
    }
    SetFormularioSubcontrol(pPagina, pDeTabla->GetFullID());
    // The size hint of the tabs comes from the form in the page: 500 by 300, plus 2 in width and
    // 32 in height. The initial 1 by 1 shows that the function really writes its result.
    QSize size(1, 1);
    GetSizeHintControl(pControl, size);
    QCOMPARE(size, QSize(502, 332));
    // With 0xFF the whole low byte is set, yet number 5 doesn't count as active. Code must
    // therefore ask estaActivoFlagsTablasExtensionSubcontrol and not test the bits itself.
    SetFlagsTablasExtensionSubcontrol(pPagina, 0xFF);
    QVERIFY(estaActivoFlagsTablasExtensionSubcontrol(pPagina, 1) && !estaActivoFlagsTablasExtensionSubcontrol(pPagina, 5));
}

// Invalid values, as in damaged boxes and in those of newer versions.
void tst_Controles::fueraDeRango()
{
    SolucionPrueba solucion;
    VCMapObjeto *pControl = Control(solucion.Nuevo(EMITipoMapObjeto::Formulario), EMITipoControl::Boton);
    // SetDataPropiedadOnly is used here to store values that don't belong to the enums. The
    // functions checked below must then cope with them instead of using them as an index.
    pControl->SetDataPropiedadOnly(FilaControl::Tipo, (signed char)-7);
    pControl->SetDataPropiedadOnly(FilaControl::Borde, (signed char)99);
    pControl->SetDataPropiedadOnly(FilaControl::TamanoDelBorde, (unsigned char)3);
    pControl->SetDataPropiedadOnly(FilaControl::Opciones, (signed char)-1);
    QVERIFY(GetDescripcionTipoControl(GetTipoControl(pControl)).isEmpty());
    QString szIcono = "x";
    // The highest type is 45, so 46 is the first value past the end. The icon starts as "x" to
    // show that the function empties it for an unknown type.
    GetMimeSourceIcosTipoControl(EMITipoControl(46), szIcono);
    QVERIFY(szIcono.isEmpty());
    // HLine is an unlikely shape for a border, so it shows whether the function touches its
    // argument. With an unknown border the shape stays as it was, but the thickness of 3 is still
    // returned.
    QFrame::Shape eForma = QFrame::HLine;
    QFrame::Shadow eSombra = QFrame::Raised;
    QCOMPARE(GetQtBordeControl(pControl, eForma, eSombra), 3);
    QCOMPARE(eForma, QFrame::HLine);
    QCOMPARE(GetPosicionTabsQtControl(pControl), QTabWidget::North);
    VCMapObjeto *pSvg = solucion.Nuevo(EMITipoMapObjeto::Svgcontrol);
    // The visible rows of an Svgcontrol also follow its type: a switch has images up to the fourth
    // and no origin for a moving part.
    SetTipoControlSvgcontrol(pSvg, EMITipoControl::SwitchSvg);
    QVERIFY(pSvg->IsVisiblePropiedad(FilaSvgcontrol::SVG4) && !pSvg->IsVisiblePropiedad(FilaSvgcontrol::SVG5) && !pSvg->IsVisiblePropiedad(FilaSvgcontrol::OrigenX));
}

// QTEST_MAIN creates a full application, which the QDateTimeEdit in fechasEnteras needs: widgets
// can't be created with only a QCoreApplication.
QTEST_MAIN(tst_Controles)
#include "tst_controles.moc"
