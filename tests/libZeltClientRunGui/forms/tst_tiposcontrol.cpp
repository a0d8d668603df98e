// Each kind of control is shown, left alone, edited as by a user, and emptied.
#include "catalogue/forms/fichaextension.h"
#include "catalogue/processes/eventoconnect.h"
#include "libZeltBasica/processes/procesotexto.h"
#include "tallerformularios.h"
#include "catalogue/frames/action.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/data/variable.h"
#include "dialogosprueba.h"
#include "dialogs/vcformulariodlg.h"
#include "dialogs/vcformulariopopup.h"
#include "editviews/image/vimageedit.h"
#include "forms/kinds/tipocontrolformulario.h"
#include "forms/vcpvcontrolformulario.h"
#include "forms/widgets/vboundfieldlistbox.h"
#include "graphics/vccalendar.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcrunvariables.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcmainsucursalrundata.h"
#include "script/records/vregister.h"
#include "shell/editors/vctextedit.h"
#include "shell/widgets/vimagewidget.h"
#include "shell/editors/vtextedit.h"
#include <QClipboard>
#include <QComboBox>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>
#include <QSpinBox>
#include <QTabBar>
#include <QToolBox>
#include <QToolTip>
#include <QTreeView>

using C = EMIComandoAction;
using K = EMITipoControl;
using Edita = std::function<void(QWidget *)>;
// Qt Test keeps the values of a data row as metatypes. Both types are declared here so that
// edicion_data() can use them as columns and QFETCH can read them back.
Q_DECLARE_METATYPE(K)
Q_DECLARE_METATYPE(Edita)

class tst_tiposControl : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test calls the private slots in the order of this list, and runs initTestCase() first.
    // All of them work on the one m_taller that is opened there, so objects that a test adds to
    // the map and records that it saves are still there for the tests after it.
    void initTestCase();
    void edicion_data();
    void edicion();
    // Both tests share their rows, so a kind of control that is added to edicion_data() is also
    // checked for its events. An edit must therefore work on the widget of edicion() as well as on
    // the one that manejadores() picks.
    void manejadores_data() { edicion_data(); }
    void manejadores();
    void teclado();
    void estados();
    void entreCero();
    void paginaOculta();
    void otraPagina();
    void clicEnUnaPestana();
    void motivoDeUnNumero();
    void sinFicha();
    void codigoDeTexto();
    void codigoConSobras();
    void maestroSinServidor();
    void notasSinServidor();
    void aOtroPrograma();
    void nombreAMedias();
    void maestroDeshecho();
    void maestroNuevo();
    void maestroEnOtraPagina();
    void valoresEnTexto();
    void eventoRetardado();
    void dentroDeSiMismo();
    void formulariosDeBotones();
    void moverseAHermano();
    void fichaDelMaestro();
    void altaDelMaestro();
    void accionDelMaestro();
    void maestroVacio_data();
    void maestroVacio();
    void menuArbolado();
    void etiquetasEnRotulos();

private:
    // Adds an empty form to the box that holds F_CLIENTE and binds it to the table pszTabla, whose
    // fields the formulas with # then mean. The box is marked as locked before the new object is
    // made, as edicion_data() and moverseAHermano() also do before they change the map.
    VCMapObjeto *NuevoFormulario(char const *pszTabla)
    {
        VCMapCaja *pCaja = m_taller.Objeto(EMITipoMapObjeto::Formulario, "F_CLIENTE")->GetCaja();
        pCaja->m_bBloqueada = true;
        VCMapObjeto *pFormulario = pCaja->NewObjeto(EMITipoMapObjeto::Formulario);
        static_cast<VCMapObjDeTabla *>(pFormulario)->SetTablaAsociada(TallerFormularios::IdTabla(pszTabla));
        return pFormulario;
    }
    // Adds a control to the form in the map. It must be called before Abre(), which builds the
    // widgets. The order of the calls matters: the tests fetch the widgets with
    // GetWidgetControl(n), where n counts the controls of the form from 0 in the order in which
    // they were added.
    static VCMapObjeto *Control(VCMapObjeto *pFormulario, K eTipo, QString const &szContenido)
    {
        VCMapObjeto *pControl = pFormulario->NewObjeto(EMITipoMapObjeto::Control);
        SetTipoControl(pControl, eTipo);
        // A picture is bound to its field by another property than the other kinds, which take a
        // formula as their content. The callers needn't know this and pass "#FOTO" in the same way
        // as "#NAME".
        if (eTipo == K::ObjetoDibujo)
            SetCampoObjetoControl(pControl, VCFormula(szContenido));
        else
            SetContenidoControl(pControl, VCFormula(szContenido));
        // This kind looks up an article by its NAME and stores the result of a formula in its own
        // field. In "aceite 2" the character at position 7, counted from 0, is the digit 2, so the
        // row "record caught" expects "2" in #LIMITE.
        if (eTipo == K::DataCatcherEdit) {
            SetTablaApuntadaControl(pControl, TallerFormularios::IdTabla("ARTICULOS"));
            SetIDCampoDeLaTablaApuntadaControl(pControl, VCIdentificadorPrimario("NAME"));
            SetFormulaResultTablaApuntadaControl(pControl, VCFormula("mid(#NAME, 7, 1)"));
        }
        // The controls are stacked in steps of 60 with a height of 50, which leaves a gap of 10
        // between them. The height also explains the clicks at y = 25 in other tests: this is the
        // middle of a control.
        SetRectControl(pControl, 10, 10 + 60 * NumeroControles(pFormulario), 300, 50);
        return pControl;
    }
    // Creates a form for orders with fields of the order's client. nPermisos: what the
    // form may do with the client's record.
    VCMapObjeto *FormularioConMaestro(unsigned char nPermisos)
    {
        // The extension CLIENTE stands for the record that the order points to through its field
        // CLIENTES. The form gets the controls 0 to 3: the order's date, then the client's
        // telephone, name and NIF. Controls that a test adds afterwards start at 4.
        VCMapObjeto *pFormulario = NuevoFormulario("ORDENES");
        VCMapObjeto *pExtension = pFormulario->NewObjeto(EMITipoMapObjeto::FichaExtension);
        pExtension->SetIdentificador(VCIdentificadorPrimario("CLIENTE"), false);
        pExtension->SetDataPropiedad(FilaFichaExtension::CampoPuntero, VCIdentificadorPrimario("CLIENTES"));
        // Both properties get the same permissions. The tests pass 8 to modify the client, 1 | 2
        // to add one, and 0 if the form may only show it.
        for (int nOperacion : {4, 6})
            pExtension->SetDataPropiedad(nOperacion, nPermisos);
        Control(pFormulario, K::EdicionFecha, "#FECHA");
        // Without the identifier of the extension, #TELEFONO and the other two would be looked for
        // in the order. With it, the formulas are calculated with the client's record.
        for (char const *pszCampo : {"#TELEFONO", "#NAME", "#NIF"})
            SetIDFichaExtensionControl(Control(pFormulario, K::EdicionAlfabetica, pszCampo), VCIdentificadorPrimario("CLIENTE"));
        return pFormulario;
    }
    // Opens the form with the record pszCodigo of the table. An empty code gives a new record. The
    // caller owns the form, and gets a null pointer if the form can't be initialised. The changes
    // to the map must be finished by then.
    std::unique_ptr<VCPVControlFormulario> Abre(char const *pszTabla, VCMapObjeto const *pFormulario, char const *pszCodigo)
    {
        auto pControl = std::make_unique<VCPVControlFormulario>();
        if (!pControl->InitOrigenFicha(m_taller.Procesador(pszTabla, pFormulario, pszCodigo)))
            return nullptr;
        pControl->show();
        // Qt gives the keyboard focus only to widgets of the active window. Without this call
        // setFocus() would have no visible effect, and the tests that look at hasFocus() or
        // focusWidget() would fail.
        QApplication::setActiveWindow(pControl.get());
        return pControl;
    }

    TallerFormularios m_taller;
};

// The C locale makes the typed and expected texts independent of the computer: "12.25" has a
// decimal point in it. It is set before the first form is opened. If m_taller can't be opened, Qt
// Test runs none of the other tests.
void tst_tiposControl::initTestCase()
{
    QLocale::setDefault(QLocale::c());
    QVERIFY(m_taller.Abre());
}

void tst_tiposControl::edicion_data()
{
    // A row consists of the kind of control, its table, its content, the edit, and the text that
    // the content must have afterwards. The last one may be null, which means that the row only
    // requires a change, because the new value depends on the stored data.
    QTest::addColumn<K>("tipo");
    QTest::addColumn<QString>("tabla");
    QTest::addColumn<QString>("contenido");
    QTest::addColumn<Edita>("edita");
    QTest::addColumn<QString>("valor");
    // QString(nullptr) is null, while QString("") is empty but not null. edicion() relies on this
    // difference: "date" has no expected value, but "date, emptied" must really give an empty
    // text.
    const auto fila = [](char const *pszQue, K eTipo, char const *pszTabla, char const *pszContenido, Edita const &edita, char const *pszValor) {
        QTest::newRow(pszQue) << eTipo << QString(pszTabla) << QString(pszContenido) << edita << QString(pszValor);
    };
    // Replaces the whole text as a user does: Ctrl+A, the new text, and Tab to leave the field. A
    // VTextEdit only surrounds its editor, so the keys must go to the inner widget. The lambda
    // keeps just the pointer to the text, which therefore has to be a literal.
    const auto teclea = [](char const *pszTexto) {
        return Edita([pszTexto](QWidget *p) {
            QWidget *pEditor = qobject_cast<VTextEdit *>(p) ? static_cast<VTextEdit *>(p)->GetTextEdit() : p;
            pEditor->setFocus();
            QTest::keyClick(pEditor, Qt::Key_A, Qt::ControlModifier);
            QTest::keyClicks(pEditor, pszTexto);
            QTest::keyClick(pEditor, Qt::Key_Tab);
        });
    };
    // Presses one key and stays in the control, so the value must reach the record without a loss
    // of focus. Space toggles or marks a button. Home goes to the first item or to the minimum,
    // which gives "0" for the slider, the dial and the wheel.
    const auto pulsa = [](Qt::Key eTecla) {
        return Edita([eTecla](QWidget *p) {
            p->setFocus();
            QTest::keyClick(p, eTecla);
        });
    };
    fila("text", K::EdicionAlfabetica, "CLIENTES", "#NAME", teclea("OTRO"), "OTRO");
    fila("number", K::EdicionNumerica, "CLIENTES", "#LIMITE", teclea("12.25"), "12.25");
    // TELEFONO is a text field in the table. The numeric control has to write the number back as
    // text.
    fila("number in a text", K::EdicionNumerica, "CLIENTES", "#TELEFONO", teclea("50"), "50");
    // The field takes nine characters. Of the ten typed digits the last is dropped, so 1234567890
    // is stored as 123456789.
    fila("number that is longer than its text", K::EdicionNumerica, "CLIENTES", "#NIF", teclea("1234567890"), "123456789");
    fila("text box", K::CajaDeTexto, "CLIENTES", "#NOTAS", teclea("Llamar"), "Llamar");
    fila("date", K::EdicionFecha, "CLIENTES", "#FECHA_ALTA", pulsa(Qt::Key_Up), nullptr);
    fila("date, emptied", K::EdicionFecha, "CLIENTES", "#FECHA_ALTA", [](QWidget *p) { static_cast<QAbstractSpinBox *>(p)->clear(); }, "");
    fila("calendar", K::Calendario, "CLIENTES", "#FECHA_ALTA", [](QWidget *p) { static_cast<VCCalendar *>(p)->selectDia(3); }, nullptr);
    // Client 10 is active, so one press of Space turns the value into 0. The two rows after this
    // one expect the same from the other switches.
    fila("check box", K::BotonDeCheck, "CLIENTES", "#ACTIVO", pulsa(Qt::Key_Space), "0");
    fila("switch of images", K::InterruptorSvg, "CLIENTES", "#ACTIVO", pulsa(Qt::Key_Space), "0");
    fila("sliding switch", K::SwitchSvg, "CLIENTES", "#ACTIVO", pulsa(Qt::Key_Space), "0");
    // A radio button writes its own value when it is marked. edicion() and manejadores() give the
    // value 77 to the control of each row, and only here does it appear in the result.
    fila("radio button", K::BotonDeRadio, "CLIENTES", "#LIMITE", pulsa(Qt::Key_Space), "77");
    fila("slider", K::Deslizador, "CLIENTES", "#LIMITE", pulsa(Qt::Key_Home), "0");
    fila("dial", K::Dial, "CLIENTES", "#LIMITE", pulsa(Qt::Key_Home), "0");
    fila("wheel", K::Rueda, "CLIENTES", "#LIMITE", pulsa(Qt::Key_Home), "0");
    fila("choice of a static table", K::ComboBox, "CLIENTES", "#PROVINCIAS", pulsa(Qt::Key_Home), "0");
    fila("list of a static table", K::ListBox, "CLIENTES", "#PROVINCIAS", pulsa(Qt::Key_Home), "0");
    fila("choice of records", K::ComboBox, "ORDENES", "#CLIENTES.NAME", pulsa(Qt::Key_Home), nullptr);
    fila("list of records", K::ListBox, "ORDENES", "#CLIENTES.NAME", pulsa(Qt::Key_Home), nullptr);
    // The field shows the client's name, but the order stores a reference to the client. The text
    // "romero" has to be replaced by the found client, and which one this is depends on the sample
    // data, so no value is given.
    fila("record looked up", K::EdicionAlfabetica, "ORDENES", "#CLIENTES.NAME", teclea("romero"), nullptr);
    fila("static item looked up", K::EdicionAlfabetica, "ORDENES", "#ESTADOS", teclea("abier"), "A");
    // The item C is renamed for the time of the edit, so that "facturada" is also the beginning of
    // its name. The text must still select F and not the first item that begins with it. The old
    // name is put back at once, because the following rows use the same table. The lambda captures
    // by value, since it runs after edicion_data() has returned and teclea no longer exists.
    fila("static item typed whole", K::EdicionAlfabetica, "ORDENES", "#ESTADOS", [=](QWidget *p) {
        VCMapObjeto *pAnterior = TallerFormularios::Objeto(EMITipoMapObjeto::TablaEstatica, "ESTADOS")->GetObjeto(EMITipoMapObjeto::TablaEstaticaItem, VCIdentificadorPrimario("C"));
        const QString szNombre = pAnterior->GetNombre();
        pAnterior->GetCaja()->m_bBloqueada = true;
        pAnterior->SetNombre("Facturada a plazos");
        teclea("facturada")(p);
        pAnterior->SetNombre(szNombre);
    }, "F");
    // The control consists of several widgets, so the keys go to the line edit inside it. The X is
    // added to the old text, not typed over it, and the row only requires that the record changes.
    fila("file", K::EdicionSendaDeFichero, "CLIENTES", "#NAME", [](QWidget *p) { QTest::keyClicks(GetEditor<QLineEdit>(p), "X"); }, nullptr);
    fila("formula", K::EdicionFormula, "CLIENTES", "#NOTAS", [=](QWidget *p) { teclea("1 + 2")(GetEditor<QLineEdit>(p)); }, "1 + 2");
    fila("record caught", K::DataCatcherEdit, "CLIENTES", "#LIMITE", teclea("aceite 2"), "2");
    fila("picture cut", K::ObjetoDibujo, "CLIENTES", "#FOTO", [](QWidget *p) { static_cast<VImageEdit *>(p)->cut(); }, nullptr);
    // A content without # isn't a field but a variable of the form. edicion() skips the checks on
    // the record for this row and compares only the value of the variable.
    fila("variable", K::EdicionNumerica, "CLIENTES", "CUANTOS", teclea("9"), "9");
}

// A control that isn't edited leaves the record unchanged, even if it can't show the
// record's value. An edit changes the record.
void tst_tiposControl::edicion()
{
    // Each row goes through four stages: an untouched control, an edit of record 10, the change to
    // record 11, and a new record. ControlesToFicha() is the point at which the widgets write into
    // the record, so each stage calls it before it looks at the result.
    QFETCH(K, tipo);
    QFETCH(QString, tabla);
    QFETCH(QString, contenido);
    QFETCH(Edita, edita);
    QFETCH(QString, valor);
    VCMapObjeto *pObjeto = NuevoFormulario(tabla.toLatin1());
    VCMapObjeto *pVariable = pObjeto->NewObjeto(EMITipoMapObjeto::Variable);
    pVariable->SetIdentificador(VCIdentificadorPrimario("CUANTOS"), false);
    SetTipoVariable(pVariable, EMITipoVariable::Numerico);
    VCMapObjeto *pControl = Control(pObjeto, tipo, contenido);
    pControl->SetDataPropiedad(FilaControl::Valor, QString("77"));
    // The button gives the focus a place to go. Without a second control the Tab at the end of an
    // edit wouldn't lead out of the edited field.
    Control(pObjeto, K::Boton, QString())->SetNombre("Salida");
    auto pFormulario = Abre(tabla.toLatin1(), pObjeto, "10");
    QVERIFY(pFormulario);
    QWidget *pWidget = pFormulario->GetWidgetControl(0);
    QVERIFY(pWidget);

    // Nothing has been edited yet, so writing the controls back must not count as a change. This
    // would fail if a control rounded, shortened or replaced a value that it can't represent, for
    // example a telephone in a numeric control.
    pFormulario->ControlesToFicha();
    QVERIFY(!pFormulario->HaCambiadoFicha());
    const QByteArray antes = pFormulario->GetFicha()->m_pRegistro->GetBuffer();
    QSignalSpy cambio(pFormulario.get(), &VCPVControlFormulario::contenidoChanged);
    edita(pWidget);
    pFormulario->ControlesToFicha();
    if (contenido.startsWith('#')) {
        QVERIFY(pFormulario->HaCambiadoFicha());
        // For a picture and for the notes the buffer may stay the same after an edit. These rows
        // are content with HaCambiadoFicha(), while the others must also show different bytes.
        QVERIFY(tipo == K::ObjetoDibujo || contenido == "#NOTAS" || pFormulario->GetFicha()->m_pRegistro->GetBuffer() != antes);
    }
    if (!valor.isNull())
        QCOMPARE(pFormulario->GetResultContenidoControl(pControl).GetTexto(), valor);

    // Another record shows its own value, and nothing of the old one is left.
    if (contenido.startsWith('#')) {
        // If the widget kept anything of the edit, ControlesToFicha() would write it into record
        // 11, and HaCambiadoFicha() would report a change that the user never made.
        pFormulario->SetDir(m_taller.Ficha(tabla.toLatin1(), "11")->GetDir());
        pFormulario->ControlesToFicha();
        QVERIFY(!pFormulario->HaCambiadoFicha());
    }
    pFormulario->ClearControles();

    // A new record gets nothing from a widget that the user only passes through.
    const std::unique_ptr<VCProcesadorFichaClient> pVacia(m_taller.Procesador(tabla.toLatin1(), pObjeto, ""));
    const auto pNueva = Abre(tabla.toLatin1(), pObjeto, "");
    pNueva->GetWidgetControl(0)->setFocus(Qt::TabFocusReason);
    // Shift reaches the key handling of the widget but enters no text. A control that treats each
    // key as an edit would store a 0 or today's date here, and the two buffers would differ.
    QTest::keyClick(pNueva->GetWidgetControl(0), Qt::Key_Shift);
    pNueva->ControlesToFicha();
    // The buffers are compared as hexadecimal text so that a failure prints the bytes that differ.
    QCOMPARE(pNueva->GetFicha()->m_pRegistro->GetBuffer().toHex(), pVacia->GetFicha()->m_pRegistro->GetBuffer().toHex());
}

// Each event calls its handler, and doesn't call it twice, with and without a menu button beside the editor.
void tst_tiposControl::manejadores()
{
    QFETCH(K, tipo);
    QFETCH(QString, tabla);
    QFETCH(QString, contenido);
    QFETCH(Edita, edita);
    using S = EMISignalEventoConnect;
    // Lists report a new selection and the other kinds report a new value. The connection has to
    // use the signal that belongs to the kind, or its handler would never be called.
    const S eCambio = tipo == K::ComboBox || tipo == K::ListBox ? S::ItemCambioSeleccionado : S::ValueChanged;
    for (const bool bMenu : {false, true}) {
        VCMapObjeto *pObjeto = NuevoFormulario(tabla.toLatin1());
        CreaVariable(pObjeto, "CUANTOS", EMITipoVariable::Numerico);
        VCMapObjeto *pControl = Control(pObjeto, tipo, contenido);
        pControl->SetDataPropiedad(FilaControl::Valor, QString("77"));
        if (bMenu) {
            SetTipoMenuBotonControl(pControl, EMITipoMenuBotonControl::BotonDerecha);
            SetMenuBotonControl(pControl, pObjeto->GetCaja()->NewObjeto(EMITipoMapObjeto::Menu)->GetFullID());
        }
        Control(pObjeto, K::Boton, QString())->SetNombre("Salida");
        // Each signal gets its own counter. For a signal with the number 3 the variable is N3 and
        // the handler runs "SetVariableLocal | N3 | N3 + 1". The connection ties the control, the
        // signal and this handler together. All this must be in the map before Abre(), because
        // OnShow is already counted while the form opens.
        for (const S eSignal : {S::OnShow, S::TeclaPulsada, S::PierdeFoco, eCambio}) {
            const QByteArray baVariable = "N" + QByteArray::number(int(eSignal));
            CreaVariable(pObjeto, baVariable, EMITipoVariable::Numerico);
            VCMapObjeto *pSlot = pObjeto->NewObjeto(EMITipoMapObjeto::EventoSlot), *pConexion = pObjeto->NewObjeto(EMITipoMapObjeto::EventoConnect);
            EscribeProceso(pSlot, "SetVariableLocal | " + baVariable + " | " + baVariable + " + 1");
            pConexion->SetDataPropiedad(FilaEventoConnect::Control, pControl->GetIdentificador().GetTexto());
            pConexion->SetDataPropiedad(FilaEventoConnect::Senal, static_cast<signed char>(eSignal));
            pConexion->SetDataPropiedad(FilaEventoConnect::ManejadorDeEvento, pSlot->GetIdentificador());
        }
        const auto pFormulario = Abre(tabla.toLatin1(), pObjeto, "10");
        // The handlers write into the variables of the form's internal processor, so the counters
        // are read from there. The variable's name is built in the same way as above.
        const auto veces = [&](S eSignal) {
            const VCIdentificadorPrimario idVariable("N" + QString::number(int(eSignal)));
            return pFormulario->GetProcesadorInterno()->m_pRunVariables->GetDato(idVariable)->GetValor().toInt32();
        };
        QCOMPARE(veces(S::OnShow), 1);
        QWidget *pWidget = pFormulario->GetWidgetControl(0);
        auto *pCaja = qobject_cast<VTextEdit *>(pWidget);
        // With a menu button the widget of the control can be a frame around the editor. The keys
        // and the focus are sent to the editor itself, since that is where a user's events arrive.
        // A key that is reported by both the editor and its frame would be counted twice.
        QWidget *pEditor = pCaja ? pCaja->GetTextEdit() : GetEditor<QWidget>(pWidget);
        pEditor->setFocus();
        QTest::keyClick(pEditor, Qt::Key_F9);             // a key that no editor uses
        QCOMPARE(veces(S::TeclaPulsada), 1);
        // Control 1 is the button "Salida". The editor got the focus a few lines above, so this is
        // the first time that it loses it, and the count must be exactly 1.
        pFormulario->GetWidgetControl(1)->setFocus();
        QCOMPARE(veces(S::PierdeFoco), 1);
        // The edits for a text box, a picture and a file find the inner editor themselves or cast
        // the outer widget, so they get the whole control. The other edits work directly on the
        // widget that they are given. Afterwards it's enough that the handler has been called,
        // because several typed keys can be several changes.
        edita(pCaja || tipo == K::ObjetoDibujo || tipo == K::EdicionSendaDeFichero ? pWidget : pEditor);
        // This row empties the date by program, not as a user.
        if (QTest::currentDataTag() != QByteArray("date, emptied"))
            QTRY_VERIFY(veces(eCambio));
    }
}

// Tab leads through the fields of the sample's forms in their order, and comes back.
void tst_tiposControl::teclado()
{
    auto pFormulario = Abre("CLIENTES", m_taller.Objeto(EMITipoMapObjeto::Formulario, "F_CLIENTE"), "10");
    QVERIFY(pFormulario);
    // The first field is remembered, and the loop presses Tab until this field has the focus
    // again. The limit of 40 steps ends the loop if the fields form a circle that leaves out the
    // first one. The comparison after the loop then fails.
    pFormulario->setFocusToFirst();
    QWidget *pPrimero = QApplication::focusWidget();
    QStringList recorrido;
    for (int i = 0; i < 40; i++) {
        QWidget *pFoco = QApplication::focusWidget();
        QVERIFY(pFoco);
        // The focus may be in a widget inside a control, for example in the editor of a frame. The
        // search therefore climbs through the parents until one of them has a control number.
        // Numbers below 0 mean that the widget isn't a control.
        for (QWidget *p = pFoco; p != pFormulario.get(); p = p->parentWidget())
            if (const int n = pFormulario->GetControlNumber(p); n >= 0) {
                recorrido.append(pFormulario->GetMapControl(n)->GetIdentificador().GetTexto());
                break;
            }
        QTest::keyClick(pFoco, Qt::Key_Tab);
        if (QApplication::focusWidget() == pPrimero)
            break;
    }
    QCOMPARE(QApplication::focusWidget(), pPrimero);
    // A control with several widgets that take the focus is recorded once for each of them. Only
    // its first visit is kept. Then the first seven fields are compared, so controls may be added
    // to the end of the sample form without a change here.
    recorrido.removeDuplicates();
    QCOMPARE(recorrido.mid(0, 7), QStringList({"ED_NAME", "ED_NIF", "ED_TELEFONO", "ED_PROVINCIAS", "ED_FECHA_ALTA", "ED_ACTIVO", "ED_LIMITE"}));
}

// Control 0 switches #ACTIVO, and the conditions of the others depend on it: 1 is visible, 2 is
// enabled, 3 and 6 are read-only while it is true. Controls 4 and 5 have no usable field and don't
// depend on it.
void tst_tiposControl::estados()
{
    VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
    Control(pObjeto, K::BotonDeCheck, "#ACTIVO");
    SetCondicionVisibleControl(Control(pObjeto, K::EdicionNumerica, "#LIMITE"), VCFormula("#ACTIVO"));
    SetCondicionActivoControl(Control(pObjeto, K::EdicionAlfabetica, "#NAME"), VCFormula("#ACTIVO"));
    SetSoloLecturaControl(Control(pObjeto, K::EdicionAlfabetica, "#NIF"), VCFormula("#ACTIVO"));
    Control(pObjeto, K::EdicionAlfabetica, "#BORRADO");   // the table no longer has this field
    Control(pObjeto, K::EdicionAlfabetica, QString());
    SetSoloLecturaControl(Control(pObjeto, K::EdicionNumerica, "#LIMITE"), VCFormula("#ACTIVO"));
    auto pFormulario = Abre("CLIENTES", pObjeto, "10");
    QVERIFY(pFormulario);
    // A control whose field doesn't exist can't store anything, so the user can't type in it. A
    // control without any content isn't tied to a field and stays editable.
    QVERIFY(static_cast<QLineEdit *>(pFormulario->GetWidgetControl(4))->isReadOnly());
    QVERIFY(!static_cast<QLineEdit *>(pFormulario->GetWidgetControl(5))->isReadOnly());
    // The three values are the visibility of 1, the enabled state of 2 and the read-only state of
    // 3. They belong to the same condition and always have to be equal here: all true for client
    // 10 at the beginning, all false after the first click.
    const auto estado = [&] {
        return QList<bool> {pFormulario->GetWidgetControl(1)->isVisible(), pFormulario->GetWidgetControl(2)->isEnabled(), static_cast<QLineEdit *>(pFormulario->GetWidgetControl(3))->isReadOnly()};
    };
    QCOMPARE(estado(), QList<bool>({true, true, true}));
    // In the first round #ACTIVO is true, so field 1 is visible and can be typed in. The click
    // makes it false. In the second round field 6 is therefore editable, and the click makes
    // #ACTIVO true again. The order of the two numbers can't be changed, because 6 is read-only at
    // the start.
    for (int nControl : {1, 6}) {                         // the click hides 1, and makes 6 read-only
        pFormulario->GetWidgetControl(nControl)->setFocus();
        QTest::keyClicks(QApplication::focusWidget(), "1,2,3");
        // A check box reacts only to a click on its box or its text. This one has no text and is
        // 300 wide, so the click goes to the box at the left edge, at half the height, and not to
        // the centre of the widget.
        QTest::mouseClick(pFormulario->GetWidgetControl(0), Qt::LeftButton, Qt::NoModifier, QPoint(8, 25));
        const bool bActivo = nControl == 6;
        QCOMPARE(estado(), QList<bool>({bActivo, bActivo, bActivo}));
        QVERIFY(pFormulario->saveRegister());             // invalid text that can't be corrected is ignored
    }
}

// A division by 0 is shown as 0.
void tst_tiposControl::entreCero()
{
    VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
    Control(pObjeto, K::BotonDeCheck, "#ACTIVO");
    for (char const *pszCociente : {"#ACTIVO / #ACTIVO", "1 / #ACTIVO"})
        Control(pObjeto, K::EdicionNumerica, pszCociente);
    const auto pFormulario = Abre("CLIENTES", pObjeto, "10");
    // Client 10 starts with #ACTIVO = 1, so both quotients are 1 / 1 = 1. After the first click
    // they are 0 / 0 and 1 / 0, and both must be shown as 0. After the second click they must be 1
    // again, so the failed division leaves nothing behind.
    for (const double dValor : {1, 0, 1}) {
        for (int nControl : {1, 2})
            QCOMPARE(static_cast<QDoubleSpinBox *>(pFormulario->GetWidgetControl(nControl))->value(), dValor);
        QTest::mouseClick(pFormulario->GetWidgetControl(0), Qt::LeftButton, Qt::NoModifier, QPoint(8, 25));
    }
}

// Invalid text on a hidden page doesn't prevent the form from being saved.
void tst_tiposControl::paginaOculta()
{
    VCMapObjeto *pPagina = NuevoFormulario("CLIENTES");
    Control(pPagina, K::EdicionNumerica, "#LIMITE");
    VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
    Control(pObjeto, K::BotonDeCheck, "#ACTIVO");
    VCMapObjeto *pPaginas = Control(pObjeto, K::SeparadorDeFormularios, QString());
    // The pages are visible only while #ACTIVO is true. A click on the check box therefore hides
    // the field with the invalid text together with its page.
    SetCondicionVisibleControl(pPaginas, VCFormula("#ACTIVO"));
    SetFormularioSubcontrol(pPaginas->NewObjeto(EMITipoMapObjeto::Subcontrol), pPagina->GetFullID());
    const auto pFormulario = Abre("CLIENTES", pObjeto, "12");
    pFormulario->GetPaginas(1).value(0)->GetWidgetControl(0)->setFocus();
    QTest::keyClicks(QApplication::focusWidget(), "1,2,3");
    // The refusal shows that the text really is invalid while the page can be seen. Without this
    // check the later success would prove nothing about hidden pages.
    QVERIFY(!pFormulario->saveRegister());
    QTest::mouseClick(pFormulario->GetWidgetControl(0), Qt::LeftButton, Qt::NoModifier, QPoint(8, 25));
    QVERIFY(!pFormulario->GetWidgetControl(1)->isVisible());
    QVERIFY(pFormulario->saveRegister());
}

// Invalid text brings its page to the front when the form is saved. On a disabled page it is discarded.
void tst_tiposControl::otraPagina()
{
    for (const K eTipo : {K::SeparadorDeFormularios, K::CajaDeFormularios, K::PilaDeFormularios}) {
        VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
        VCMapObjeto *pPaginas = Control(pObjeto, eTipo, QString());
        for (char const *pszCampo : {"#LIMITE", "#ACTIVO"}) {
            VCMapObjeto *pPagina = NuevoFormulario("CLIENTES");
            Control(pPagina, K::EdicionNumerica, pszCampo);
            SetFormularioSubcontrol(pPaginas->NewObjeto(EMITipoMapObjeto::Subcontrol), pPagina->GetFullID());
        }
        const auto pFormulario = Abre("CLIENTES", pObjeto, "12");
        QWidget *pCampo = pFormulario->GetPaginas(0).value(0)->GetWidgetControl(0);
        pCampo->setFocus();
        QTest::keyClicks(pCampo, "1,2,3");
        // The arguments are the number of the control and the number of the page. Page 1 covers
        // the field with "1,2,3", which isn't a number for this control.
        pFormulario->ActivateSubFormulario(0, 1);
        QVERIFY(!pCampo->isVisible());
        QVERIFY(!pFormulario->saveRegister());
        // The focus shows that the page came back to the front, since a covered field couldn't
        // have it.
        QVERIFY(pCampo->hasFocus());
        if (eTipo != K::SeparadorDeFormularios)
            continue;
        // The page with the invalid text is switched off, so the user could no longer correct it.
        // The same call that failed before must now succeed. This is checked only for the pages
        // with tabs.
        pFormulario->SetEnabledSubFormulario(pPaginas->GetIdentificador(), pPaginas->GetSublista(EMITipoMapObjeto::Subcontrol)->first()->GetIdentificador(), false);
        QVERIFY(pFormulario->saveRegister());
    }
}

// What the user types after a click on a tab goes into its page, even if that page was shown before.
void tst_tiposControl::clicEnUnaPestana()
{
    for (const K eTipo : {K::SeparadorDeFormularios, K::CajaDeFormularios}) {
        VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
        Control(pObjeto, K::EdicionAlfabetica, "#NAME");
        VCMapObjeto *pPaginas = Control(pObjeto, eTipo, QString());
        SetRectControl(pPaginas, 10, 70, 300, 250);
        // The pages 0 and 1 have two editable fields each, so the test can tell the first field
        // from the one used last. Page 2 has only labels, which don't take the focus.
        for (int i = 0; i < 3; i++) {
            VCMapObjeto *pPagina = NuevoFormulario("CLIENTES");
            for (char const *pszCampo : {"#TELEFONO", "#NIF"})
                Control(pPagina, i < 2 ? K::EdicionAlfabetica : K::TextoEstatico, pszCampo);
            SetFormularioSubcontrol(pPaginas->NewObjeto(EMITipoMapObjeto::Subcontrol), pPagina->GetFullID());
        }
        Control(pObjeto, K::EdicionAlfabetica, "#NIF");
        const auto pFormulario = Abre("CLIENTES", pObjeto, "12");
        QWidget *pNombre = pFormulario->GetWidgetControl(0), *pContenedor = pFormulario->GetWidgetControl(1);
        auto *pTabs = qobject_cast<QTabWidget *>(pContenedor);
        // QTabWidget offers the rectangle of a tab, but QToolBox has no function for its buttons.
        // They are found by the object name that Qt gives them.
        const auto pulsa = [&](int n, Qt::MouseButton eBoton = Qt::LeftButton) {
            if (pTabs)
                QTest::mouseClick(pTabs->tabBar(), eBoton, Qt::NoModifier, pTabs->tabBar()->tabRect(n).center());
            else
                QTest::mouseClick(pContenedor->findChildren<QWidget *>("qt_toolbox_toolboxbutton").value(n), eBoton);
        };
        const auto campo = [&](int nPagina, int n) { return pFormulario->GetPaginas(1).value(nPagina)->GetWidgetControl(n); };
        pNombre->setFocus();
        // A click with the right button isn't a selection, so the focus stays. A click with the
        // left button moves it into the page, even though page 0 is already the current one and no
        // page change is reported.
        pulsa(0, Qt::RightButton);
        QVERIFY(pNombre->hasFocus());
        pulsa(0);
        QVERIFY(campo(0, 0)->hasFocus());
        // The focus is already inside the page, in its second field. The click on the tab of the
        // same page mustn't send the user back to the first field.
        campo(0, 1)->setFocus();
        pulsa(0);
        QVERIFY(campo(0, 1)->hasFocus());
        pNombre->setFocus();
        pulsa(1);
        QVERIFY(campo(1, 0)->hasFocus());
        pNombre->setFocus();
        pulsa(2);                                        // a page without fields
        QVERIFY(pNombre->hasFocus());

        // If a script switches back to the old page, the focus stays there.
        const auto vuelve = [&](int) { pFormulario->ActivateSubFormulario(1, 1); };
        // From here on each change of page leads to page 1. The click on tab 0 changes the page,
        // and the handler changes it again before the click is finished, so the clicked page isn't
        // in front any more and mustn't get the focus. The handler's own change calls it once
        // more, but page 1 is then already current and the chain ends.
        if (pTabs)
            connect(pTabs, &QTabWidget::currentChanged, pFormulario->GetConexiones(), vuelve);
        else
            connect(static_cast<QToolBox *>(pContenedor), &QToolBox::currentChanged, pFormulario->GetConexiones(), vuelve);
        pNombre->setFocus();
        pulsa(0);
        QVERIFY(pNombre->hasFocus());
    }
}

// The tooltip that says why a number is invalid stays visible until the number is valid.
void tst_tiposControl::motivoDeUnNumero()
{
    VCMapObjeto *pObjeto = NuevoFormulario("VEHICULOS");
    Control(pObjeto, K::EdicionNumerica, "#KM");
    Control(pObjeto, K::Boton, QString());
    const auto pFormulario = Abre("VEHICULOS", pObjeto, "1");
    QWidget *pKm = pFormulario->GetWidgetControl(0), *pBoton = pFormulario->GetWidgetControl(1);
    // KM takes whole numbers only. The first text is a number with decimals, the second a whole
    // number that is too large. Each has its own explanation, and the second is recognised by the
    // character … in its text.
    for (auto const &[pszTecleado, pszMotivo] : {std::pair {"1.5", "Solo números enteros"}, {"99999999999", "…"}}) {
        pKm->setFocus();
        QTest::keyClick(pKm, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(pKm, pszTecleado);
        QTest::mouseClick(pBoton, Qt::LeftButton);
        QVERIFY(!pFormulario->saveRegister());
        QTRY_VERIFY2(QToolTip::isVisible() && QToolTip::text().contains(pszMotivo), qPrintable(QToolTip::text()));
        // Qt hides a tooltip when the mouse leaves the widget or a moment later. The event is sent
        // by hand, because the test moves no real mouse.
        QEvent sale(QEvent::Leave);
        QApplication::sendEvent(pBoton, &sale);
        QTest::qWait(400);                                // Qt would close it after 300 ms
        QVERIFY(QToolTip::isVisible());
        // The 7 replaces the whole text and is a valid number, so the reason for the tooltip is
        // gone. It must also be gone before the next round, which waits for its own text.
        QTest::keyClick(pKm, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClick(pKm, Qt::Key_7);
        QTRY_VERIFY(!QToolTip::isVisible());
    }
}

// A form without a record has nothing to save, so it asks no question.
void tst_tiposControl::sinFicha()
{
    VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
    // An empty reference takes away the table that NuevoFormulario() has set. The form then has
    // only its variable, and InitSinOrigen() opens it without a processor for a record.
    static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(VCIdentificadorRef());
    CreaVariable(pObjeto, "CUANTOS", EMITipoVariable::Numerico);
    Control(pObjeto, K::EdicionNumerica, "CUANTOS");
    VCPVControlFormulario formulario;
    QVERIFY(formulario.InitSinOrigen(m_taller.m_pRaiz, pObjeto));
    formulario.show();
    QApplication::setActiveWindow(&formulario);
    formulario.GetWidgetControl(0)->setFocus();
    // The text is invalid on purpose. In a form with a record it would prevent the saving, but
    // here TerminaEdicion() must answer that there is nothing to do.
    QTest::keyClicks(QApplication::focusWidget(), "1,2,3");
    QCOMPARE(formulario.TerminaEdicion(VCPVControl::eMira), VCPVControl::eNada);
}

// A numeric control that shows a text field of the master, for example a code that used to
// be a number, shows the text as it is.
void tst_tiposControl::codigoDeTexto()
{
    VCMapObjeto *pObjeto = NuevoFormulario("ORDENES");
    Control(pObjeto, K::EdicionNumerica, "#CLIENTES.TELEFONO");
    Control(pObjeto, K::EdicionAlfabetica, "#CLIENTES.TELEFONO");
    const auto pFormulario = Abre("ORDENES", pObjeto, "10");
    // A control for a field of a linked table is a QAbstractSpinBox, also if its kind is
    // alphabetic. That is why both can be read in the same way here, while controls for the
    // record's own text fields are cast to QLineEdit in other tests.
    const auto texto = [&](int n) { return static_cast<QAbstractSpinBox *>(pFormulario->GetWidgetControl(n))->text(); };
    // Two empty texts would be equal too, so the comparison below needs a client with a telephone.
    QVERIFY(!texto(1).isEmpty());
    QCOMPARE(texto(0), texto(1));
}

// A typed code with additional characters mustn't select the client whose code is its beginning.
void tst_tiposControl::codigoConSobras()
{
    for (char const *pszCodigo : {"12x", "1.2", "12"}) {
        VCMapObjeto *pObjeto = NuevoFormulario("ORDENES");
        VCMapObjeto *pControl = Control(pObjeto, K::EdicionAlfabetica, "#CLIENTES");
        const auto pFormulario = Abre("ORDENES", pObjeto, "10");
        QWidget *pEdicion = pFormulario->GetWidgetControl(0);
        pEdicion->setFocus();
        QTest::keyClick(pEdicion, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(pEdicion, pszCodigo);
        pFormulario->ControlesToFicha();
        // Only the third code has two characters and is valid. "12x" mustn't be read as 12, nor
        // "1.2" as 1 or 12. The result for both is "0", which means that the order has no client,
        // and not the client that it had before.
        QCOMPARE(pFormulario->GetResultContenidoControl(pControl).GetTexto(), QString(strlen(pszCodigo) == 2 ? "12" : "0"));
    }
}

// Without the server the form can't check whether the typed client exists. The user can leave the field all the same.
void tst_tiposControl::maestroSinServidor()
{
    struct Caso { char const *pszOrden, *pszContenido, *pszTecleado; };
    // The first two cases change the client of order 10, by its code and by its name. In the third
    // the order is new, so there is no earlier client to return to.
    for (auto const &[pszOrden, pszContenido, pszTecleado] : {Caso {"10", "#CLIENTES", "12"}, {"10", "#CLIENTES.NAME", "PER"}, {"", "#CLIENTES.NAME", "PER"}}) {
        VCMapObjeto *pObjeto = NuevoFormulario("ORDENES");
        VCMapObjeto *pControl = Control(pObjeto, K::EdicionAlfabetica, pszContenido);
        // This is the strict mode, in which the field normally takes the focus back if no client
        // is found. The test needs it, because otherwise leaving the field would prove nothing.
        SetModoValidarEnlazadoControl(pControl, EMIModoValidarEnlazado::NoPermitiendoVacio);
        Control(pObjeto, K::EdicionFecha, "#FECHA");
        const auto pFormulario = Abre("ORDENES", pObjeto, pszOrden);
        const QString szCliente = pFormulario->GetResultContenidoControl(pControl).GetTexto();
        QWidget *pEdicion = pFormulario->GetWidgetControl(0);
        pEdicion->setFocus();
        QTest::keyClick(pEdicion, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(pEdicion, pszTecleado);
        // Clients that were read before are still in the caches and could be found without the
        // server. The caches are emptied first, so that the search really depends on it.
        for (VCCacheRegistrosTabla *pCache : pFormulario->GetFicha()->GetSucursal()->GetCachesRegistros())
            pCache->RemoveAll();
        m_taller.m_servidor.Mata();
        pFormulario->GetWidgetControl(1)->setFocus();
        QTest::qWait(50);                                 // time for the field to take the focus back
        QVERIFY(pFormulario->GetWidgetControl(1)->hasFocus());
        pFormulario->ControlesToFicha();
        QVERIFY(m_taller.m_servidor.Empieza());
        // The typed client couldn't be confirmed, so the order keeps the client that it had. The
        // text depends on the case: an existing order shows its client again instead of "12" or
        // "PER", while the new order keeps "PER", so that the user needn't type it again.
        QCOMPARE(pFormulario->GetResultContenidoControl(pControl).GetTexto(), szCliente);
        QCOMPARE(static_cast<QAbstractSpinBox *>(pEdicion)->text(), *pszOrden ? szCliente : QString(pszTecleado));
        // Shows the message of the failed search, so that the next search isn't skipped.
        QCoreApplication::processEvents();
    }
}

// If notes or a photo can't be loaded, their empty control is read-only, so that nothing can overwrite them. When the user
// selects another client in an order, the form shows this client's notes.
void tst_tiposControl::notasSinServidor()
{
    // Each client gets its own code as its notes, "10" and "11". The checks below can then see
    // from the text alone whose notes are shown. They are saved, so the form has to load them.
    for (char const *pszCodigo : {"10", "11"}) {
        const auto pCliente = m_taller.Ficha("CLIENTES", pszCodigo);
        pCliente->SetCampo(pCliente->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("NOTAS")), QString(pszCodigo));
        QVERIFY(pCliente->Modificar(0));
    }
    VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
    Control(pObjeto, K::CajaDeTexto, "#NOTAS");
    Control(pObjeto, K::ObjetoDibujo, "#FOTO");
    // The order of these steps matters. The processor reads the client while the server is
    // running. Then the caches are emptied and the server is stopped, and only the form, which is
    // initialised afterwards, tries in vain to load the notes and the photo. Abre() can't be used,
    // because it does the first and the last step together.
    VCProcesadorFichaClient *pProcesador = m_taller.Procesador("CLIENTES", pObjeto, "10");
    for (VCCacheRegistrosTabla *pCache : pProcesador->GetClientFicha()->GetSucursal()->GetCachesRegistros())
        pCache->RemoveAll();
    m_taller.m_servidor.Mata();
    auto pFormulario = std::make_unique<VCPVControlFormulario>();
    QVERIFY(pFormulario->InitOrigenFicha(pProcesador));
    // The lambda refers to the variable pFormulario and not to one form. It is used again below,
    // after the variable has got the form of the order.
    const auto texto = [&](int n) { return static_cast<VTextEdit *>(pFormulario->GetWidgetControl(n))->GetTextEdit(); };
    auto *pFoto = static_cast<VImageEdit *>(pFormulario->GetWidgetControl(1));
    QTest::keyClicks(texto(0), "nuevo");
    QVERIFY(texto(0)->isReadOnly() && pFoto->isReadOnly());
    QVERIFY(!pFormulario->HaCambiadoFicha());
    QVERIFY(m_taller.m_servidor.Empieza());
    // The refresh loads what was missing and makes both controls editable again. The x is typed at
    // the beginning of the text, so the result "x10" shows that the stored notes are there and
    // that "nuevo" was refused.
    pFormulario->updateControls();
    QVERIFY(!pFoto->isReadOnly() && !pFoto->GetImage().isNull());
    QTest::keyClicks(texto(0), "x");
    QCOMPARE(texto(0)->toPlainText(), QString("x10"));

    pObjeto = FormularioConMaestro(0);
    SetIDFichaExtensionControl(Control(pObjeto, K::CajaDeTexto, "#NOTAS"), VCIdentificadorPrimario("CLIENTE"));
    // The form has the controls 0 to 3 from FormularioConMaestro(), the notes as number 4 and the
    // client's code as number 5. Return completes the code without leaving the field, and the
    // notes must follow it.
    Control(pObjeto, K::EdicionNumerica, "#CLIENTES");
    pFormulario = Abre("ORDENES", pObjeto, "50");
    QWidget *pCliente = pFormulario->GetWidgetControl(5);
    for (char const *pszCodigo : {"10", "11"}) {
        pCliente->setFocus();
        QTest::keyClick(pCliente, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(pCliente, pszCodigo);
        QTest::keyClick(pCliente, Qt::Key_Return);
        QCOMPARE(texto(4)->toPlainText(), QString(pszCodigo));
    }
}

// The user switches to another program. The handler for the lost focus gets the typed
// value, and a refresh doesn't remove it.
void tst_tiposControl::aOtroPrograma()
{
    struct Caso { K eTipo; char const *pszTabla, *pszContenido, *pszTecleado, *pszValor; };
    // The third case types a date with the day first and expects 5 October, written in the form of
    // the C locale. The others expect the text that was typed.
    for (Caso const &caso : {Caso {K::EdicionAlfabetica, "ORDENES", "#CLIENTES", "12", "12"}, {K::EdicionNumerica, "CLIENTES", "#LIMITE", "12.5", "12.5"},
                             {K::EdicionFecha, "CLIENTES", "#FECHA_ALTA", "5/10/2026", "5 Oct 2026"}, {K::EdicionAlfabetica, "CLIENTES", "#NAME", "Ana", "Ana"}}) {
        VCMapObjeto *pObjeto = NuevoFormulario(caso.pszTabla);
        VCMapObjeto *pControl = Control(pObjeto, caso.eTipo, caso.pszContenido);
        const auto pFormulario = Abre(caso.pszTabla, pObjeto, "10");
        const auto valor = [&] { return pFormulario->GetResultContenidoControl(pControl).GetTexto(); };
        // The value is taken at the moment of the signal and not after it. If the form wrote the
        // typed text into the record only after calling the handler, the old value would be found
        // here.
        QString szOido;
        connect(pFormulario.get(), QOverload<EMISignalEventoConnect, QWidget *, QEvent *, bool *>::of(&VCPVControl::signalPVC), this,
                [&](EMISignalEventoConnect eSignal) { szOido = eSignal == EMISignalEventoConnect::PierdeFoco ? valor() : szOido; });
        QWidget *pEdicion = pFormulario->GetWidgetControl(0);
        pEdicion->setFocus();
        QTest::keyClick(pEdicion, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(pEdicion, caso.pszTecleado);
        // Without an active window the field loses the focus, as when the user switches to another
        // program. FichaToControles() then refreshes the controls while the form is in the
        // background, and the value must survive this and the return.
        QApplication::setActiveWindow(nullptr);
        QCOMPARE(szOido, QString(caso.pszValor));
        pFormulario->FichaToControles(-1);
        QApplication::setActiveWindow(pFormulario.get());
        pFormulario->ControlesToFicha();
        QCOMPARE(valor(), QString(caso.pszValor));
    }
}

// The user types half a name, a name with a mistake, or half a name after a blank. After a visit to
// another program the user can continue the name.
void tst_tiposControl::nombreAMedias()
{
    VCMapObjeto *pObjeto = NuevoFormulario("ORDENES");
    Control(pObjeto, K::EdicionAlfabetica, "#CLIENTES.NAME");
    // The three texts must all lead to "rome" after the next keys: "rom" directly, "romr" after
    // its last letter is deleted, and " rom" without its blank.
    for (QString const &szMitad : {QString("rom"), QString("romr"), QString(" rom")}) {
        const auto pFormulario = Abre("ORDENES", pObjeto, "10");
        QWidget *pEdicion = pFormulario->GetWidgetControl(0);
        pEdicion->setFocus();
        QTest::keyClick(pEdicion, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(pEdicion, szMitad);
        QApplication::setActiveWindow(nullptr);
        pFormulario->FichaToControles(-1);
        QApplication::setActiveWindow(pFormulario.get());
        if (szMitad == "romr")
            QTest::keyClick(pEdicion, Qt::Key_Backspace);
        QTest::keyClicks(pEdicion, "e");
        QCoreApplication::processEvents();
        // An input method first shows a letter that isn't final, and then commits it. While it is
        // composing, the letter isn't part of text(). The search starts after a pause, so the test
        // waits 700 ms: a search at this time would change the text and break off the composition.
        QInputMethodEvent compone("r", {}), compuesto;
        QCoreApplication::sendEvent(pEdicion, &compone);
        QTest::qWait(700);
        // No search has ended the composition.
        QCOMPARE(static_cast<QAbstractSpinBox *>(pEdicion)->text().toLower(), QString("rome"));
        compuesto.setCommitString("r");
        QCoreApplication::sendEvent(pEdicion, &compuesto);
        // After the commit the field contains "romer", and these keys make it "romero g". The
        // order must then have a client whose name starts like this.
        QTest::keyClicks(pEdicion, "o g");
        pFormulario->ControlesToFicha();
        const QString szCliente = TallerFormularios::Texto(*pFormulario->GetFicha(), "CLIENTES.NAME");
        QVERIFY2(szCliente.startsWith("ROMERO G"), qPrintable(szMitad + ": " + szCliente));
    }

    // The user selects the typed text to write another name: the search for the first name mustn't replace the text then.
    // After Ctrl+Z the order must have its old client.
    for (const bool bVuelve : {false, true}) {
        // In both rounds an r is typed and taken back, so the field starts unmodified. Without
        // bVuelve the test types "rom" and selects it before the search begins. With bVuelve it
        // lets the search for "romr" fail and then takes the text back with Ctrl+Z.
        const auto pFormulario = Abre("ORDENES", pObjeto, "10");
        auto *pEdicion = static_cast<QAbstractSpinBox *>(pFormulario->GetWidgetControl(0));
        const QString szAntes = pEdicion->text();
        pEdicion->setFocus();
        pEdicion->selectAll();
        QTest::keyClicks(pEdicion, "r");
        QTest::keyClick(pEdicion, Qt::Key_Z, Qt::ControlModifier);
        QVERIFY(!pEdicion->findChild<QLineEdit *>()->isModified());          // nothing has been searched for
        QTest::keyClicks(pEdicion, bVuelve ? "romr" : "rom");
        if (bVuelve)
            QTest::qWait(700);                            // time for a search, which finds nobody
        // One Ctrl+Z may take back one letter or several, so the loop stops as soon as the old
        // name is there. It is limited to nine steps, in case the name never comes back.
        for (int n = 0; n < 9 && bVuelve && pEdicion->text() != szAntes; n++)
            QTest::keyClick(pEdicion, Qt::Key_Z, Qt::ControlModifier);
        if (!bVuelve)
            QTest::keyClick(pEdicion, Qt::Key_A, Qt::ControlModifier);
        // A search that is still waiting would start in this time. If it replaced the selected
        // "rom", the selection would be lost and "alonso cas" would be added to another name
        // instead of replacing it.
        QTest::qWait(700);
        if (!bVuelve)
            QTest::keyClicks(pEdicion, "alonso cas");
        pFormulario->ControlesToFicha();
        QCOMPARE(TallerFormularios::Texto(*pFormulario->GetFicha(), "CLIENTES.NAME"), bVuelve ? szAntes : QString("ALONSO CASTRO, Clara"));
    }
}

// "Deshacer" is pressed while the field with the mistyped name is going to take the focus back.
void tst_tiposControl::maestroDeshecho()
{
    VCMapObjeto *pObjeto = NuevoFormulario("ORDENES");
    SetModoValidarEnlazadoControl(Control(pObjeto, K::EdicionAlfabetica, "#CLIENTES.NAME"), EMIModoValidarEnlazado::PermitiendoVacio);
    Control(pObjeto, K::EdicionFecha, "#FECHA");
    const auto pFormulario = Abre("ORDENES", pObjeto, "10");
    auto *pEdicion = static_cast<QAbstractSpinBox *>(pFormulario->GetWidgetControl(0));
    const QString szAntes = pEdicion->text();
    pEdicion->setFocus();
    pEdicion->selectAll();
    QTest::keyClicks(pEdicion, "romr");
    // The name is unknown, so the field will ask for the focus again a little later. No events are
    // processed before the next line, so the changes are discarded while this request is still
    // waiting.
    pFormulario->GetWidgetControl(1)->setFocus();
    QCOMPARE(pFormulario->TerminaEdicion(VCPVControl::eDescarta), VCPVControl::eDescartado);
    // With an empty name the last comparison couldn't tell a restored text from a deleted one.
    QVERIFY(!szAntes.isEmpty());
    QCOMPARE(pEdicion->text(), szAntes);
}

// The user mistypes the client's name and then creates a new client. The order gets this client. If a vehicle is created
// instead, or a client for a vehicle, the mistyped name stays to be corrected.
void tst_tiposControl::maestroNuevo()
{
    // The vehicle is made before the loop and lives until the end, because the third case keeps
    // only a plain pointer to it.
    const std::unique_ptr<VCClientFicha> pVehiculo = m_taller.Ficha("VEHICULOS", "");
    struct Caso { char const *pszTabla; VCClientFicha *pDe; };
    // pDe is the record for which the new one is made. Null means the order itself. Only the first
    // case gives the order a client. The second creates a vehicle for the order, the third a
    // client for the separate vehicle.
    for (auto const &[pszTabla, pDe] : {Caso {"CLIENTES", nullptr}, {"VEHICULOS", nullptr}, {"CLIENTES", pVehiculo.get()}}) {
        VCMapObjeto *pAlta = NuevoFormulario(pszTabla), *pObjeto = NuevoFormulario("ORDENES");
        for (char const *pszCampo : {"#NAME", "#CLIENTES"})
            Control(pAlta, K::EdicionAlfabetica, pszCampo);
        SetModoValidarEnlazadoControl(Control(pObjeto, K::EdicionAlfabetica, "#CLIENTES.NAME"), EMIModoValidarEnlazado::PermitiendoVacio);
        const auto pFormulario = Abre("ORDENES", pObjeto, "10");
        auto *pEdicion = static_cast<QAbstractSpinBox *>(pFormulario->GetWidgetControl(0));
        pEdicion->setFocus();
        pEdicion->selectAll();
        QTest::keyClicks(pEdicion, "romr");
        // The reaction must be prepared before onMaestroAlta(), which opens the dialog and returns
        // when it is closed. It types the name and accepts the dialog like a user.
        AlAbrirDialogo<VCFormularioDlg>([](VCFormularioDlg *pDialogo) {
            QTest::keyClicks(pDialogo->GetFormulario()->GetWidgetControl(0), "RECIENTE");
            QTest::keyClicks(pDialogo->GetFormulario()->GetWidgetControl(1), "12");          // client of the new vehicle
            pDialogo->GetFormulario()->accept();
        });
        VCClientFicha *pFicha = pDe ? pDe : pFormulario->GetFicha();
        pFormulario->onMaestroAlta(pFicha, VCIdentificadorPrimario(pszTabla), VCIdentificadorTotal(EMITipoMapObjeto::Formulario, pAlta->GetFullID()));
        const bool bCliente = !pDe && pszTabla == QByteArray("CLIENTES");
        // In all three cases the record pFicha gets the new record as its master. The field for
        // the client's name is touched only in the first one. In the other two "romr" stays in it
        // and, being unknown, prevents the order from being saved.
        QCOMPARE(TallerFormularios::Texto(*pFicha, QByteArray(pszTabla) + ".NAME"), QString("RECIENTE"));
        QCOMPARE(pEdicion->text(), QString(bCliente ? "RECIENTE" : "romr"));
        QCOMPARE(pFormulario->saveRegister(), bCliente);
    }
}

// An unknown name stays in its field, and saving the form brings its page to the front. This ends when the name is
// corrected, when the record gets a client, or when the form discards the name or shows another record.
void tst_tiposControl::maestroEnOtraPagina()
{
    VCMapObjeto *pObjeto = NuevoFormulario("ORDENES");
    VCMapObjeto *pPaginas = Control(pObjeto, K::SeparadorDeFormularios, QString());
    // Page 0 has the client and page 1 the vehicle. Both fields are checked in the same way, so
    // the tests can leave the wrong name on the covered page and go to the other.
    for (char const *pszCampo : {"#CLIENTES.NAME", "#VEHICULOS.NAME"}) {
        VCMapObjeto *pPagina = NuevoFormulario("ORDENES");
        SetModoValidarEnlazadoControl(Control(pPagina, K::EdicionAlfabetica, pszCampo), EMIModoValidarEnlazado::PermitiendoVacio);
        SetFormularioSubcontrol(pPaginas->NewObjeto(EMITipoMapObjeto::Subcontrol), pPagina->GetFullID());
    }
    const std::unique_ptr<VCClientFicha> pCliente = m_taller.Ficha("CLIENTES", "12");
    const QString szCliente = TallerFormularios::Texto(*pCliente, "NAME");
    // The order of the names is used below: from eOlvidado on, the field must be empty at the end,
    // and before it the field must show client 12.
    enum EFin { eMendado, eOtroMaestro, eOlvidado, eOtraFicha };
    for (const EFin eFin : {eMendado, eOtroMaestro, eOlvidado, eOtraFicha}) {
        const auto pFormulario = Abre("ORDENES", pObjeto, "10");
        auto *pEdicion = static_cast<QAbstractSpinBox *>(pFormulario->GetPaginas(0).value(0)->GetWidgetControl(0));
        pEdicion->setFocus();
        pEdicion->selectAll();
        QTest::keyClicks(pEdicion, "romr");
        pFormulario->ActivateSubFormulario(0, 1);
        pFormulario->FichaToControles(-1);                // as after a change by another user
        QVERIFY(!pEdicion->isVisible());
        QVERIFY(!pFormulario->saveRegister());
        QVERIFY(pEdicion->hasFocus());
        QCOMPARE(pEdicion->text(), QString("romr"));
        // The red text marks the name as unknown. It has to survive the change of page and the
        // refresh, and not only the text itself.
        QCOMPARE(pEdicion->findChild<QLineEdit *>()->palette().color(QPalette::Text), QColor(Qt::red));
        // The failed saving brought page 0 to the front. Going back to page 1 gives each of the
        // four endings the same start, with the wrong name on a covered page.
        pFormulario->ActivateSubFormulario(0, 1);
        VCClientFicha &ficha = *pFormulario->GetFicha();
        if (eFin == eMendado) {
            pFormulario->ActivateSubFormulario(0, 0);
            pEdicion->selectAll();
            QTest::keyClicks(pEdicion, szCliente);
        } else if (eFin == eOtroMaestro) {
            // The client is set in the record and not through the field. The refresh must then
            // replace the wrong name, although the same call left it alone above, when the record
            // hadn't got a new client.
            ficha.SetMaestro(ficha.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("CLIENTES")), pCliente.get());
            QApplication::setActiveWindow(nullptr);       // as when the window for selecting a client closes
            pFormulario->FichaToControles(-1);
        } else if (eFin == eOlvidado) {
            OlvidaLoTecleadoEn(pFormulario.get());
        } else {
            const std::unique_ptr<VCProcesadorFichaClient> pNueva(m_taller.Procesador("ORDENES", pObjeto, ""));
            VRegister nueva(pNueva.get(), nullptr);
            QVERIFY(pFormulario->setRegister(&nueva));
        }
        // The round with the other record isn't saved: it only checks that the name doesn't move
        // on to a new order.
        QVERIFY(eFin == eOtraFicha || pFormulario->saveRegister());
        QCOMPARE(pEdicion->text(), eFin >= eOlvidado ? QString() : szCliente);
    }
}

// A text control for a number, a date or a Boolean keeps the focus as long as its text isn't a valid value.
void tst_tiposControl::valoresEnTexto()
{
    // The guard also runs when a check fails, because the macros of Qt Test then return from the
    // function. Otherwise the following tests would read their numbers in the Spanish way.
    const auto restaura = qScopeGuard([] { QLocale::setDefault(QLocale::c()); });
    QLocale::setDefault(QLocale(QLocale::Spanish));
    struct Caso { char const *pszContenido, *pszTexto, *pszValor; };      // null: not valid
    // In Spanish the comma separates decimals and the point separates thousands. "1.234,50" is
    // therefore 1234.5, and "12.5" is accepted because its point can't separate thousands. "1.234"
    // could be meant either way and is refused. The field gives 12.5 for "12,50", while the
    // numeric variable keeps the zero in "12.50". The alphabetic variable COMO keeps the text as
    // it was typed.
    static constexpr Caso casos[] = {
        {"#LIMITE", "12,50", "12.5"},  {"#LIMITE", "12.5", "12.5"},    {"#LIMITE", "1.234,50", "1234.5"}, {"#LIMITE", "1.234", nullptr},
        {"#LIMITE", "12,505", nullptr}, {"#LIMITE", "12 euros", nullptr}, {"#LIMITE", "", "0"},              {"#FECHA_ALTA", "5/10/2026", "5/10/26"},
        {"#FECHA_ALTA", "hola", nullptr}, {"#FECHA_ALTA", "", ""},       {"#ACTIVO", "no", "0"},             {"#ACTIVO", "oui", nullptr},
        {"CUANTOS", "12,50", "12.50"}, {"CUANTOS", "1.234,50", "1234.50"}, {"CUANTOS", "1.234", nullptr}, {"CUANTOS", "doce", nullptr},
        {"CUANDO", "5/10/2026", "5/10/26"}, {"CUANDO", "hola", nullptr}, {"COMO", "12,50", "12,50"},
    };
    // One counter runs through 19 cases with three kinds of control each. For example i = 10 is
    // case 3, "1.234", in a CajaDeTexto, since 10 / 3 = 3 and 10 % 3 = 1. Whether i is odd also
    // selects how the field is left and how the text is discarded, so neighbouring rounds take
    // different ways.
    for (int i = 0; i < 3 * int(std::size(casos)); i++) {
        Caso const &caso = casos[i / 3];
        const K eTipo = QList<K> {K::EdicionAlfabetica, K::CajaDeTexto, K::CajaDeTextoEnriquecido}.at(i % 3);
        if (eTipo == K::CajaDeTextoEnriquecido && *caso.pszContenido != '#')
            continue;                                     // a rich text control also stores formats in a variable
        VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
        CreaVariable(pObjeto, "CUANTOS", EMITipoVariable::Numerico);
        CreaVariable(pObjeto, "CUANDO", EMITipoVariable::Fecha);
        CreaVariable(pObjeto, "COMO", EMITipoVariable::Alfabetico);
        VCMapObjeto *pControl = Control(pObjeto, eTipo, caso.pszContenido);
        Control(pObjeto, K::EdicionAlfabetica, "#NAME");
        const auto pFormulario = Abre("CLIENTES", pObjeto, "10");
        const QString szAntes = pFormulario->GetResultContenidoControl(pControl).GetTexto();
        auto *pCaja = qobject_cast<VTextEdit *>(pFormulario->GetWidgetControl(0));
        QWidget *pLinea = pCaja ? pCaja->GetTextEdit() : pFormulario->GetWidgetControl(0);
        const auto texto = [&] { return pCaja ? pCaja->GetTextEdit()->toPlainText() : static_cast<QLineEdit *>(pLinea)->text(); };
        pLinea->setFocus();
        QTest::keyClick(pLinea, Qt::Key_A, Qt::ControlModifier);
        // Some cases type an empty text. There no key would replace the selection, and the old
        // value would stay, so it is deleted first.
        QTest::keyClick(pLinea, Qt::Key_Delete);
        QTest::keyClicks(pLinea, caso.pszTexto);
        pFormulario->FichaToControles(-1);                // as after a change by another user
        QCOMPARE(texto(), QString(caso.pszTexto));
        // With an invalid text Tab is tried in each round, and the field must keep the focus. With
        // a valid text Tab is pressed only in odd rounds. In the even ones the focus is still in
        // the field when the record is saved.
        const bool bSale = !caso.pszValor || i % 2;           // false: accepted by a shortcut, without Tab
        if (bSale)
            QTest::keyClick(pLinea, Qt::Key_Tab);
        QCOMPARE(pLinea->hasFocus(), !caso.pszValor || !bSale);
        // Saving succeeds exactly for the valid texts. For the others the record must keep its old
        // value, while the field still shows what was typed.
        QCOMPARE(pFormulario->doAltaModificacion(), bool(caso.pszValor));
        QCOMPARE(pFormulario->GetResultContenidoControl(pControl).GetTexto(), caso.pszValor ? QString(caso.pszValor) : szAntes);
        if (caso.pszValor) {                              // the value stays if new text is discarded
            // "?!" isn't a valid number, date or Boolean, so it can be discarded. In the text
            // variable COMO it would be a valid value, so nothing is typed there.
            const bool bTexto = QLatin1String(caso.pszContenido) == QLatin1String("COMO");
            pLinea->setFocus();
            QTest::keyClicks(pLinea, bTexto ? "" : "?!");
            OlvidaLoTecleadoEn(pFormulario.get());
            pFormulario->ControlesToFicha();
            QCOMPARE(pFormulario->GetResultContenidoControl(pControl).GetTexto(), QString(caso.pszValor));
            continue;
        }
        QCOMPARE(texto(), QString(caso.pszTexto));
        // Both ways must bring the old text back. With SetDir() the record is the same one, so a
        // form that compares only the values would see no reason to replace the typed text.
        if (i % 2)
            OlvidaLoTecleadoEn(pFormulario.get());
        else
            pFormulario->SetDir(pFormulario->GetDir());   // as for another record with the same value
        QCOMPARE(texto(), szAntes);
        pFormulario->ControlesToFicha();
        QCOMPARE(pFormulario->GetResultContenidoControl(pControl).GetTexto(), szAntes);
    }
}

// With RetardoValueChanged a control's handler is called once for several keys, at the latest before the record is saved.
void tst_tiposControl::eventoRetardado()
{
    VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
    VCMapObjeto *pControl = Control(pObjeto, K::EdicionAlfabetica, "#NAME");
    pControl->SetEstilos(pControl->GetEstilos() | VCMapObjeto::RetardoValueChanged);
    auto pFormulario = Abre("CLIENTES", pObjeto, "12");
    QVERIFY(pFormulario);
    int nAvisos = 0;
    connect(pFormulario.get(), QOverload<EMISignalEventoConnect, QWidget *>::of(&VCPVControl::signalPVC), this,
            [&](EMISignalEventoConnect eSignal, QWidget *) { nAvisos += eSignal == EMISignalEventoConnect(22); });
    // The three keys follow each other without a pause, so the delay hasn't passed and nothing may
    // be reported yet. Later there must be one report for all three.
    QTest::keyClicks(pFormulario->GetWidgetControl(0), "abc");
    QCOMPARE(nAvisos, 0);
    QTRY_COMPARE(nAvisos, 1);
    QTest::keyClicks(pFormulario->GetWidgetControl(0), "d");
    // The fourth key is saved at once, before its delay is over. The report must come during the
    // saving, because a handler that runs later could no longer change what is stored. It mustn't
    // be lost either, so the count is 2.
    QVERIFY(pFormulario->doAltaModificacion());
    QCOMPARE(nAvisos, 2);
}

// A form that contains itself would open copies of itself without end. As a page it is left out,
// so the list of pages is empty. In a data view a label with a message takes its place. SetDir()
// at the end shows that a form with such a view still changes its record.
void tst_tiposControl::dentroDeSiMismo()
{
    VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
    VCMapObjeto *pSubcontrol = Control(pObjeto, K::SeparadorDeFormularios, QString())->NewObjeto(EMITipoMapObjeto::Subcontrol);
    SetFormularioSubcontrol(pSubcontrol, pObjeto->GetFullID());
    auto pFormulario = Abre("CLIENTES", pObjeto, "10");
    QVERIFY(pFormulario);
    QVERIFY(pFormulario->GetPaginas(0).isEmpty());

    pObjeto = NuevoFormulario("CLIENTES");
    SetIdObjetosControl(Control(pObjeto, K::VistaDeDatos, QString()), {VCIdentificadorTotal(EMITipoMapObjeto::Formulario, pObjeto->GetFullID())});
    pFormulario = Abre("CLIENTES", pObjeto, "10");
    QVERIFY(pFormulario && pFormulario->GetWidgetControl(0));
    const auto rotulos = pFormulario->GetWidgetControl(0)->findChildren<QLabel *>();
    QVERIFY(std::any_of(rotulos.begin(), rotulos.end(), [](QLabel *p) { return p->text().contains("dentro de si mismo"); }));
    QVERIFY(pFormulario->SetDir(11));
}

// Before the form shows another record, it asks whether to save what was typed.
void tst_tiposControl::moverseAHermano()
{
    // The table gets a field that points to a sibling, the next record in the order of the index
    // ID. From client 70 it leads to 71 and from there to 72. The button refers to this field by
    // its identifier, so it must exist before the form is opened.
    VCMapObjeto *pTabla = m_taller.Objeto(EMITipoMapObjeto::Tabla, "CLIENTES");
    pTabla->GetCaja()->m_bBloqueada = true;
    VCMapObjeto *pSiguiente = pTabla->NewObjeto(EMITipoMapObjeto::Campo);
    pSiguiente->SetIdentificadorOnly(VCIdentificadorPrimario("SIGUIENTE"), false);
    pSiguiente->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::Hermano));
    pSiguiente->SetDataPropiedad(FilaCampo::IndiceHermano, VCIdentificadorPrimario("ID"));
    pSiguiente->SetDataPropiedad(FilaCampo::Direccion, static_cast<signed char>(EMIDireccionHermanoCampo::Siguiente));
    VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
    Control(pObjeto, K::EdicionAlfabetica, "#NAME");
    VCMapObjeto *pBoton = Control(pObjeto, K::Boton, "");
    SetComandoControl(pBoton, EMIComandosControl::MoverseAHermano);
    SetIDCampoComandoControl(pBoton, VCIdentificadorPrimario("SIGUIENTE"));
    auto pFormulario = Abre("CLIENTES", pObjeto, "70");
    QVERIFY(pFormulario);
    const QString szSetenta = m_taller.Guardado("CLIENTES", "70", "NAME");
    // The answer to the question has to be prepared before the click, because the click returns
    // only after the question has been answered. The test then checks that the question really was
    // asked.
    const auto pulsa = [&](char const *pszTecleado, QMessageBox::StandardButton eBoton) {
        QTest::keyClicks(pFormulario->GetWidgetControl(0), pszTecleado);
        QString szPregunta;
        AlAvisar(szPregunta, eBoton);
        QTest::mouseClick(pFormulario->GetWidgetControl(1), Qt::LeftButton);
        QVERIFY(szPregunta.contains("ha cambiado"));
    };
    const auto codigo = [&] { return TallerFormularios::Texto(*pFormulario->GetFicha(), "ID"); };
    // Cancel stays at 70 and keeps the typed X. The second round adds another X, and No drops both
    // and goes to 71. In the third round Yes saves the X in 71 and goes to 72. So 70 must still
    // have its old name, and the name of 71 must end with X.
    pulsa("X", QMessageBox::Cancel);
    QCOMPARE(codigo(), QString("70"));
    pulsa("X", QMessageBox::No);
    QCOMPARE(codigo(), QString("71"));
    pulsa("X", QMessageBox::Yes);
    QCOMPARE(codigo(), QString("72"));
    QCOMPARE(m_taller.Guardado("CLIENTES", "70", "NAME"), szSetenta);
    QVERIFY(m_taller.Guardado("CLIENTES", "71", "NAME").endsWith('X'));
}

// Forms that a button opens edit the same record. Only the form with the button saves it.
void tst_tiposControl::formulariosDeBotones()
{
    VCMapObjeto *pHijo = NuevoFormulario("CLIENTES");
    SetAnchoFormulario(pHijo, 320);
    SetAltoFormulario(pHijo, 140);
    Control(pHijo, K::EdicionAlfabetica, "#NAME");
    SetComandoControl(Control(pHijo, K::Boton, ""), EMIComandosControl::Aceptar);
    VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
    Control(pObjeto, K::EdicionAlfabetica, "#NAME");
    // Control 1 opens the child form as a modal dialog and control 2 opens it as a popup. In the
    // child form control 0 is the name and control 1 the button that accepts it.
    for (EMIComandosControl eComando : {EMIComandosControl::MostrarSubformularioModal, EMIComandosControl::MostrarSubformularioPopup}) {
        VCMapObjeto *pBoton = Control(pObjeto, K::Boton, "");
        SetComandoControl(pBoton, eComando);
        SetIdObjetoComandoControl(pBoton, VCIdentificadorTotal(EMITipoMapObjeto::Formulario, pHijo->GetFullID()));
    }
    auto pFormulario = Abre("CLIENTES", pObjeto, "60");
    QVERIFY(pFormulario);
    const QString szGuardado = m_taller.Guardado("CLIENTES", "60", "NAME");
    const auto edita = [](VCPVControlFormulario *pAbierto, char const *pszNombre) {
        auto *pNombre = static_cast<QLineEdit *>(pAbierto->GetWidgetControl(0));
        pNombre->selectAll();
        QTest::keyClicks(pNombre, pszNombre);
        QTest::mouseClick(pAbierto->GetWidgetControl(1), Qt::LeftButton);
    };
    bool bAbierto = false;
    // The click on the modal button doesn't return until the dialog is closed. The timer is
    // therefore started first and fires in the event loop of the dialog. If no dialog has opened,
    // bAbierto stays false and the test fails after the click.
    QTimer::singleShot(0, this, [&] {
        auto *pDialogo = qobject_cast<VCFormularioDlg *>(QApplication::activeModalWidget());
        bAbierto = pDialogo;
        if (pDialogo)
            edita(pDialogo->GetFormulario(), "MODAL");
    });
    QTest::mouseClick(pFormulario->GetWidgetControl(1), Qt::LeftButton);
    QVERIFY(bAbierto);
    QCOMPARE(static_cast<QLineEdit *>(pFormulario->GetWidgetControl(0))->text(), QString("MODAL"));

    // The second round opens the popup again. There must still be only one, so the first is used
    // again and must show the current name for editing.
    for (char const *pszNombre : {"POPUP", "OTRA VEZ"}) {
        QTest::mouseClick(pFormulario->GetWidgetControl(2), Qt::LeftButton);
        const auto popups = pFormulario->findChildren<VCFormularioPopup *>();
        QCOMPARE(popups.size(), 1);
        QVERIFY(popups.first()->isVisible());
        edita(popups.first()->GetFormulario(), pszNombre);
        QTRY_VERIFY(!popups.first()->isVisible());
        QCOMPARE(static_cast<QLineEdit *>(pFormulario->GetWidgetControl(0))->text(), QString(pszNombre));
    }
    // Three names have been accepted in the child forms, but the table still has the old one. Only
    // the saving of the main form stores the last of them.
    QCOMPARE(m_taller.Guardado("CLIENTES", "60", "NAME"), szGuardado);
    QVERIFY(pFormulario->doAltaModificacion());
    QCOMPARE(m_taller.Guardado("CLIENTES", "60", "NAME"), QString("OTRA VEZ"));
}

// The order's form has a field of the client. It is saved together with the order, if the form may modify clients.
void tst_tiposControl::fichaDelMaestro()
{
    constexpr unsigned char nPermiteModificar = 8;
    VCMapObjeto *pObjeto = FormularioConMaestro(nPermiteModificar);
    const QString szCliente = m_taller.Guardado("ORDENES", "50", "CLIENTES");
    // In the first round the form may modify the client, and 111 is stored. At its end the
    // permission is taken away. In the second round 222 can still be typed and the order is saved
    // without an error, but the client keeps 111. That is why both rounds expect the same
    // telephone.
    for (char const *pszTelefono : {"111", "222"}) {
        auto pFormulario = Abre("ORDENES", pObjeto, "50");
        QVERIFY(pFormulario);
        auto *pTelefono = static_cast<QLineEdit *>(pFormulario->GetWidgetControl(1));
        QCOMPARE(pTelefono->text(), m_taller.Guardado("CLIENTES", szCliente.toLatin1(), "TELEFONO"));
        pTelefono->selectAll();
        QTest::keyClicks(pTelefono, pszTelefono);
        QVERIFY(!pFormulario->HaCambiadoFicha());         // the order itself hasn't changed
        QVERIFY(pFormulario->doAltaModificacion());
        QCOMPARE(m_taller.Guardado("CLIENTES", szCliente.toLatin1(), "TELEFONO"), QString("111"));
        pObjeto->GetObjeto(EMITipoMapObjeto::FichaExtension, VCIdentificadorPrimario("CLIENTE"))->SetDataPropiedad(FilaFichaExtension::ModificacionFichaPrincipal, static_cast<unsigned char>(0));
    }
}

// A new order for a new client: both are added, and the order points to the client. If one
// of them is refused, neither is added.
void tst_tiposControl::altaDelMaestro()
{
    constexpr unsigned char nAntesYAlta = 1 | 2;
    VCMapObjeto *pObjeto = FormularioConMaestro(nAntesYAlta);
    auto pFormulario = Abre("ORDENES", pObjeto, "");
    QVERIFY(pFormulario);
    const auto teclea = [&](int nControl, char const *pszTexto) {
        auto *pLinea = static_cast<QLineEdit *>(pFormulario->GetWidgetControl(nControl));
        pLinea->setFocus();
        pLinea->selectAll();
        QTest::keyClicks(pLinea, pszTexto);
    };
    teclea(2, "CLIENTE DE LA ORDEN");
    teclea(1, "333");
    // The NIF of a client must be unique. With the NIF of client 20 the new client is refused,
    // which must stop the order too.
    const QString szNif = m_taller.Guardado("CLIENTES", "20", "NIF");    // NIF of another client
    teclea(3, szNif.toLatin1());
    // Messages of earlier tests are removed, so that the list can be compared as a whole and a
    // second message would be noticed.
    m_taller.m_mensajes.clear();
    QVERIFY(!pFormulario->doAltaModificacion());
    QCOMPARE(m_taller.m_mensajes, QStringList("Error al dar alta de ficha de: Órdenes\n\nLa clave de la ficha ya existe en el índice\nNIF: " + szNif));
    // The address 0 means that the order still isn't stored. The typed name must also be there, so
    // that the user can correct the NIF and try again without typing everything once more.
    QCOMPARE(pFormulario->GetDir(), 0u);
    QCOMPARE(static_cast<QLineEdit *>(pFormulario->GetWidgetControl(2))->text(), QString("CLIENTE DE LA ORDEN"));
    teclea(3, "4Z");
    QVERIFY(pFormulario->doAltaModificacion());
    // The order is read again into a separate record, so the check sees what is stored and not
    // what the form has in memory. The client's name is reached through the order's own pointer,
    // which proves that it points to the new client.
    auto pOrden = m_taller.Ficha("ORDENES", "");
    QVERIFY(pOrden->Leer(pFormulario->GetDir()));
    QCOMPARE(TallerFormularios::Texto(*pOrden, "CLIENTES.NAME"), QString("CLIENTE DE LA ORDEN"));
    QCOMPARE(TallerFormularios::Texto(*pOrden, "CLIENTES.TELEFONO"), QString("333"));
}

// A button for the client's record starts its action with this record, not with the order.
// Several fast clicks start it once.
void tst_tiposControl::accionDelMaestro()
{
    VCMapObjeto *pObjeto = FormularioConMaestro(0);
    VCMapObjeto *pBoton = Control(pObjeto, K::Boton, "");
    SetComandoControl(pBoton, EMIComandosControl::Accion);
    SetIdObjetoComandoControl(pBoton, VCIdentificadorTotal(EMITipoMapObjeto::Action, m_taller.Objeto(EMITipoMapObjeto::Action, "VER_CLIENTES")->GetFullID()));
    SetIDFichaExtensionControl(pBoton, VCIdentificadorPrimario("CLIENTE"));
    auto pFormulario = Abre("ORDENES", pObjeto, "50");
    QVERIFY(pFormulario);
    QStringList codigos;
    connect(pFormulario.get(), &VCPVControl::signalDispararObjetos, this, [&](QList<VCIdentificadorTotal> &, VCProcesador *pOrigen) {
        // The code is noted only if the action starts from a record of CLIENTES. If it started
        // with the order, the list would stay empty. If the fast clicks started it again, the code
        // would be there more than once. The comparison below finds both.
        if (pOrigen->EsTuTablaOrigen(TallerFormularios::IdTabla("CLIENTES")))
            codigos.append(pOrigen->CalcularFormula(VCFormula("#ID")).GetTexto());
    });
    QTest::mouseClick(pFormulario->GetWidgetControl(4), Qt::LeftButton);
    QTest::mouseDClick(pFormulario->GetWidgetControl(4), Qt::LeftButton);
    QTest::mouseRelease(pFormulario->GetWidgetControl(4), Qt::LeftButton);
    QCOMPARE(codigos, QStringList(m_taller.Guardado("ORDENES", "50", "CLIENTES")));
}

// The code 0 means that there is no master. The focus can leave it unless the control requires a master.
void tst_tiposControl::maestroVacio_data()
{
    // The mode is passed as an int, because only K and Edita are declared as metatypes above. The
    // second column says whether the focus may leave the empty field, and also whether the form
    // can be saved while the field has the focus.
    QTest::addColumn<int>("modo");
    QTest::addColumn<bool>("sale");
    QTest::newRow("not checked") << int(EMIModoValidarEnlazado::NoValidar) << true;
    QTest::newRow("may be empty") << int(EMIModoValidarEnlazado::PermitiendoVacio) << true;
    QTest::newRow("must be there") << int(EMIModoValidarEnlazado::PermitiendoVacio) + 1 << false;
}

// Checks the empty code twice: when the focus leaves the field, and when the form is saved from
// within it or from another control. The new order starts without a client, so nothing has to be
// typed for it.
void tst_tiposControl::maestroVacio()
{
    QFETCH(int, modo);
    QFETCH(bool, sale);
    VCMapObjeto *pObjeto = NuevoFormulario("ORDENES");
    VCMapObjeto *pCodigo = Control(pObjeto, K::EdicionNumerica, "#CLIENTES");
    SetModoValidarEnlazadoControl(pCodigo, EMIModoValidarEnlazado(modo));
    SetPrefijoControl(pCodigo, VCFormula("\"C-\""));     // not shown while the field has the focus
    Control(pObjeto, K::EdicionFecha, "#FECHA");
    auto pFormulario = Abre("ORDENES", pObjeto, "");
    QVERIFY(pFormulario);
    pFormulario->GetWidgetControl(0)->setFocus();
    pFormulario->GetWidgetControl(1)->setFocus();
    // A field that doesn't accept its value takes the focus back only later. The waiting events
    // are processed first, since the date would otherwise have the focus in each mode.
    QCoreApplication::processEvents();
    QCOMPARE(pFormulario->GetWidgetControl(1)->hasFocus(), sale);
    // A shortcut accepts the form while the field has the focus.
    pFormulario->GetWidgetControl(0)->setFocus();
    QCOMPARE(pFormulario->saveRegister(), sale);
    // If the focus is elsewhere, an order without a client can be saved, because old records may have none. But an unknown
    // code isn't discarded by a click on "Aceptar".
    for (char const *pszTecleado : {"", "99999"}) {
        // With the empty text the focus goes to the date, so the client's field is never entered
        // and the order can be saved in each mode. With 99999 the field is entered and left again,
        // and the order can be saved only in the mode that doesn't check the client.
        pFormulario = Abre("ORDENES", pObjeto, "");
        pFormulario->GetWidgetControl(*pszTecleado ? 0 : 1)->setFocus();
        QTest::keyClicks(QApplication::focusWidget(), pszTecleado);
        pFormulario->GetWidgetControl(1)->setFocus();
        QCOMPARE(pFormulario->saveRegister(), !*pszTecleado || modo == int(EMIModoValidarEnlazado::NoValidar));
    }
}

// The form shows a menu as a tree, and sends its commands to the window.
void tst_tiposControl::menuArbolado()
{
    VCMapObjeto *pMenu = m_taller.Objeto(EMITipoMapObjeto::Menu, "TALLER")->GetCaja()->NewObjeto(EMITipoMapObjeto::Menu);
    // The first entry stands for a ready-made menu of window commands, the second for a single
    // action. They must be reported by different signals: the commands by signalComandoRun, the
    // action by signalDispararObjetos.
    VCMapObjeto *pEntrada = pMenu->NewObjeto(EMITipoMapObjeto::LanzadorAction);
    SetEstiloLanzadorAction(pEntrada, EMIEstiloLanzadorAction::MenuEnStock);
    SetMenuEnStockLanzadorAction(pEntrada, EMIMenuStockLanzadorAction::Ventana);
    VCMapObjeto const *pAction = m_taller.Objeto(EMITipoMapObjeto::Action, "VER_CLIENTES");
    pEntrada = pMenu->NewObjeto(EMITipoMapObjeto::LanzadorAction);
    SetEstiloLanzadorAction(pEntrada, EMIEstiloLanzadorAction::Accion);
    SetActionLanzadorAction(pEntrada, pAction->GetFullID());
    VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
    SetIdObjetoComandoControl(Control(pObjeto, K::MenuArbolado, QString()), VCIdentificadorTotal(EMITipoMapObjeto::Menu, pMenu->GetFullID()));
    Control(pObjeto, K::MenuArbolado, QString());         // without a menu
    auto pFormulario = Abre("CLIENTES", pObjeto, "10");
    QVERIFY(pFormulario);
    auto *pArbol = static_cast<QTreeView *>(pFormulario->GetWidgetControl(0));
    QVERIFY(pArbol && pFormulario->GetWidgetControl(1));
    QList<EMIComandoAction> comandos;
    QList<VCIdentificadorTotal> disparados;
    connect(pFormulario.get(), &VCPVControl::signalComandoRun, this, [&](EMIComandoAction e) { comandos.append(e); });
    connect(pFormulario.get(), &VCPVControl::signalDispararObjetos, this, [&](QList<VCIdentificadorTotal> &objetos) { disparados = objetos; });
    // indexBelow() visits only the rows that are visible, so the tree has to be expanded first.
    // Each row is then activated through the signal of the view, as a user would do it with the
    // keyboard or the mouse.
    pArbol->expandAll();
    QStringList textos;
    for (QModelIndex i = pArbol->model()->index(0, 0); i.isValid(); i = pArbol->indexBelow(i)) {
        textos << i.data().toString();
        emit pArbol->activated(i);
    }
    // The nine commands must come once each and in the order of the menu. The rows that only group
    // others mustn't send anything.
    QCOMPARE(comandos, (QList<EMIComandoAction> {C::VentanaPestanas, C::VentanaMdi, C::VentanaSdi, C::VentanaCascada, C::VentanaMosaico,
                        C::VentanaPanelSiguiente, C::VentanaPanelAnterior, C::VentanaCerrar, C::VentanaCerrarTodas}));
    QVERIFY2(textos.contains("Clientes") && !disparados.isEmpty(), qPrintable(textos.join('/')));
}

// Labels show a field's text literally, also if it contains tags. The tags of a formula work, but not
// if the text with them would open a device.
void tst_tiposControl::etiquetasEnRotulos()
{
    VCMapObjeto *pObjeto = NuevoFormulario("CLIENTES");
    // Label 0 shows the field itself and label 1 a formula that puts tags around it. The same text
    // can therefore be plain in one of them and formatted in the other.
    Control(pObjeto, K::TextoEstatico, "#TELEFONO");
    Control(pObjeto, K::TextoEstatico, "\"<b>\" + #TELEFONO + \"</b>\"");
    auto pFormulario = Abre("CLIENTES", pObjeto, "10");
    QVERIFY(pFormulario);
    const int nCampo = pFormulario->GetFicha()->m_pRegistro->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("TELEFONO"));
    const auto formato = [&pFormulario](int n) { return static_cast<QLabel *>(pFormulario->GetWidgetControl(n))->textFormat(); };
    // The first text only looks like a tag and leaves the formula formatted. The second contains
    // an image whose source is a device, so the label must change to plain text before Qt could
    // open it. The third is harmless again and must bring the format back.
    for (auto [szTexto, eCompuesto] : {std::pair("Perfil <A> 20", Qt::AutoText), {"<img src=/dev/ptmx>", Qt::PlainText}, {"Ana", Qt::AutoText}}) {
        pFormulario->GetFicha()->SetCampo(nCampo, QString(szTexto));
        pFormulario->updateControls();
        QCOMPARE(static_cast<QLabel *>(pFormulario->GetWidgetControl(0))->text(), QString(szTexto));
        QCOMPARE(formato(0), Qt::PlainText);
        QCOMPARE(formato(1), eCompuesto);
        // The label is really painted here, so that a text which Qt loads or lays out only when
        // painting is also put to the test.
        pFormulario->grab();
    }
    // The format that was set from outside must hold for the following texts. Only the image from
    // the device is shown as plain text, and the next text must be rich again.
    pFormulario->GetWidgetControl(0)->setProperty("textFormat", Qt::RichText);           // as a script can do
    for (auto [szTexto, eFormato] : {std::pair("<b>Ana</b>", Qt::RichText), {"<img src=/dev/ptmx>", Qt::PlainText}, {"<i>Ana</i>", Qt::RichText}}) {
        pFormulario->GetFicha()->SetCampo(nCampo, QString(szTexto));
        pFormulario->updateControls();
        QCOMPARE(formato(0), eFormato);
    }
}

// The macro supplies main() with a QApplication, which the widgets need. The class with Q_OBJECT
// is defined in this source file, so the output of moc has to be included after it.
QTEST_MAIN(tst_tiposControl)
#include "tst_tiposcontrol.moc"
