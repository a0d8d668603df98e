// Forms made with the wizard and the designer, opened in the client.
#include "catalogue/forms/formulario.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/reglas.h"
#include "design/canvas/vcctrlbase.h"
#include "design/canvas/vcformulario.h"
#include "design/views/vcmapformularioeditview.h"
#include "disenoprueba.h"
#include "forms/vcpvcontrolformulario.h"
#include "libZeltClientRunGui/forms/tallerformularios.h"
#include "properties/values/vceditbrowseridiomas.h"
#include "wizards/form/constructorformulario.h"
#include <QCheckBox>
#include <QComboBox>
#include <QLineEdit>
#include <QListWidget>
#include <QTreeWidget>

using namespace ConstructorFormulario;
using namespace PlantillasFormulario;
using T = EMITipoMapObjeto;
using K = EMITipoControl;

// Opens a form in the client, with the first record of its table. Null if the client refuses to open it.
static std::unique_ptr<VCPVControlFormulario> EnCliente(TallerFormularios const &cliente, VCMapObjeto const *pFormulario)
{
    // The unique_ptr owns the form, not the widget around it.
    auto pVivo = std::make_unique<VCPVControlFormulario>(new QWidget);       // as in a dialog: inside a widget, without a frame
    // Deletes the outer widget once the form is gone, also when the form is refused below. Without
    // this, each opened form would leave an empty window behind.
    QObject::connect(pVivo.get(), &QObject::destroyed, pVivo->window(), &QObject::deleteLater);
    pVivo->setFrameShape(QFrame::NoFrame);
    VCMapObjeto const *pTabla = GetTablaAsociada(pFormulario);
    // A form with a table gets the record with the key 1; one without a table starts from the
    // client's root. When either returns false, the caller gets null and must check for it.
    if (!(pTabla ? pVivo->InitOrigenFicha(cliente.Procesador(pTabla->GetIdentificador().GetBytes(), pFormulario, "1"))
                 : pVivo->InitSinOrigen(cliente.m_pRaiz, pFormulario)))
        return nullptr;
    // The style has to be applied before the size is calculated, since fonts and margins decide
    // the minimum size.
    pVivo->ensurePolished();
    pVivo->resize(QSize(GetAnchoFormulario(pFormulario), GetAltoFormulario(pFormulario)).expandedTo(pVivo->minimumSizeHint()));
    pVivo->window()->show();
    // Calling processEvents alone doesn't carry out deleteLater, so the windows of earlier forms
    // are removed here first. The next line lets the new window finish its layout, so that callers
    // can measure it.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    QCoreApplication::processEvents();
    return pVivo;
}

static QWidget *WidgetDe(VCPVControlFormulario const &vivo, VCMapObjeto const *pControl)
{
    return vivo.GetControl(pControl->GetIdentificador());
}

static QRect RectEn(QWidget const *pFormulario, QWidget const *pWidget)
{
    // A widget can lie inside a page or a frame, and its own position is relative to that parent.
    // Mapping makes the rectangles of one form comparable.
    return QRect(pWidget->mapTo(pFormulario, QPoint()), pWidget->size());
}

static QString Texto(QRect const &r) { return QString("%1,%2 %3x%4").arg(r.x()).arg(r.y()).arg(r.width()).arg(r.height()); }

// Returns the first control that is missing, not fully visible or over another one; empty if there is none.
static QString Defecto(VCPVControlFormulario const &vivo)
{
    // Grows by the rectangle of each control that has passed, so every control is compared with
    // all those before it.
    QRegion ocupado;
    for (int n = 0; n < vivo.GetNumeroControles(); n++) {
        QWidget const *pWidget = vivo.GetWidgetControl(n);
        // A layout covers the controls in it and would count as an overlap. Other controls that
        // enclose some, such as group boxes, are not left out.
        if (const K eTipo = GetTipoControl(vivo.GetMapControl(n)); eTipo == K::Layout || eTipo == K::Espaciador)
            continue;
        // A missing or hidden widget becomes the empty rectangle and is reported as "0,0 0x0".
        const QRect rect = pWidget && pWidget->isVisible() ? RectEn(&vivo, pWidget) : QRect();
        if (rect.isEmpty() || !vivo.rect().contains(rect) || ocupado.intersects(rect))
            return vivo.GetMapControl(n)->GetIdentificador().GetTexto() + ' ' + Texto(rect);
        ocupado += rect;
    }
    return QString();
}

static tagInfoBloqueCampoControl Campo(VCMapObjeto const *pTabla, char const *pszID, int nPlantilla = -1)
{
    VCMapObjeto const *pCampo = pTabla->GetObjeto(T::Campo, VCIdentificadorPrimario(pszID));
    const QByteArray baSenda = QByteArray("#") + pszID;
    // Without a template of its own choice, the caller gets the default one for this field. That
    // can be negative, and the caller then has to leave the field out.
    return {pCampo, baSenda, nPlantilla < 0 ? GetDefaultPlantillaCampo(pCampo, baSenda) : nPlantilla};
}

// Follows forms from the wizard and the designer into the client, where real widgets are measured
// and read. Two tests go through the server: they save, close the environment and load everything
// again with GuardaYAbreCliente. The other two open the sample objects in the client directly, so
// designer and client share the same objects in memory.
class tst_EntornoDisenoYCliente : public QObject, DisenoPrueba
{
    Q_OBJECT
    static QStringList Filas(QWidget const *pEn, int nColumna = 0)
    {
        // Visits the tree from top to bottom with all levels, so the root row with the table's
        // name comes first.
        QStringList aszFilas;
        for (QTreeWidgetItemIterator it(pEn->findChild<QTreeWidget *>()); *it; ++it)
            aszFilas.append((*it)->text(nColumna));
        return aszFilas;
    }
    static QModelIndex Fila(QTreeView *pArbol, QStringList const &senda)
    {
        // Starts at the first top row and goes down one level for each name. Every level is
        // expanded before the search, because a row under a closed parent has no place on the
        // screen to click. A name that isn't found gives an invalid index.
        QModelIndex fila = pArbol->model()->index(0, 0);
        for (QString const &szID : senda) {
            pArbol->expand(fila);
            fila = pArbol->model()->match(pArbol->model()->index(0, 0, fila), Qt::DisplayRole, szID, 1, Qt::MatchExactly).value(0);
        }
        pArbol->scrollTo(fila);
        return fila;
    }
    static QTreeView *AbreCampos(QWidget const *pBloque)
    {
        // The list of fields is a popup, so it is taken from the application and not searched in
        // the block. It has to be open at this point.
        Boton(pBloque, "Añadir campo")->click();
        return QApplication::activePopupWidget()->findChild<QTreeView *>();
    }
    static void AnadeCampo(QWidget const *pBloque, QStringList const &senda)
    {
        QTreeView *pArbol = AbreCampos(pBloque);
        QTest::mouseClick(pArbol->viewport(), Qt::LeftButton, {}, pArbol->visualRect(Fila(pArbol, senda)).center() + QPoint(20, 0));
    }
    // Saves, ends the environment and opens the application in a client.
    bool GuardaYAbreCliente(TallerFormularios &cliente)
    {
        // The order matters: the environment must save before it goes, and its boxes must be gone
        // before the client connects. Only then does the client show what was really stored.
        // Object pointers from before this call are no longer valid; keep identifiers instead.
        m_p->Elige("Guardar todo");
        m_p->m_pEntorno.reset();
        return GetEstibador()->GetAllCajas().isEmpty() && cliente.Conecta(QUrl(m_p->GetUrl("/TALLER")));
    }

    // Fills in all pages but leaves the last button to the caller. A failed comparison only
    // returns from here, so the caller has to ask whether the test has failed.
    void RellenaAsistente(QWidget *pAsistente)
    {
        auto *pNombre = pAsistente->findChild<VCEditBrowserIdiomas *>()->GetEditor();
        // Key events need an active window and a focused editor.
        QApplication::setActiveWindow(pAsistente);
        pNombre->setFocus();
        QCOMPARE(pNombre->text(), QString("Orden"));
        // Typed after the proposed name, this gives "Orden breve", from which the form gets its
        // identifier ORDEN_BREVE.
        QTest::keyClicks(pNombre, " breve");
        // Two blocks side by side mean three tabs on the next page: 0 and 1 for the blocks and 2
        // for the buttons.
        pAsistente->findChild<QListWidget *>()->setCurrentRow(eDosLadoALado);
        m_p->Foto("asistente_formulario_inicio", pAsistente);
        Boton(pAsistente, "Siguiente >")->click();

        auto *pTabs = pAsistente->findChild<QTabWidget *>();
        QWidget *pBloque = pTabs->currentWidget();
        pBloque->findChild<QComboBox *>()->setCurrentIndex(eEtiquetaDerecha);
        AnadeCampo(pBloque, {"FECHA"});
        AnadeCampo(pBloque, {"CLIENTES"});
        // Each added field becomes the current row. So this moves CLIENTES above FECHA, and the
        // deletion below removes ID, the one just added.
        Boton(pBloque, "Subir")->click();
        AnadeCampo(pBloque, {"ID"});
        Boton(pBloque, "Borrar")->click();
        // A path of two names goes through the referred table and gives #VEHICULOS.CLIENTES.
        AnadeCampo(pBloque, {"VEHICULOS", "CLIENTES"});
        AnadeCampo(pBloque, {"ESTADOS", "NAME"});
        AnadeCampo(pBloque, {"CLIENTES", "PROVINCIAS"});
        QCOMPARE(Filas(pBloque).join(' '), QString("ORDENES #CLIENTES #FECHA #VEHICULOS.CLIENTES #ESTADOS.NAME #CLIENTES.PROVINCIAS"));
        QCOMPARE(Filas(pBloque, 1).mid(1, 2), QStringList({"Nombre campo+Nombre maestro", "Nombre de campo+Edición Fecha"}));
        m_p->Foto("asistente_formulario_campos", pAsistente);

        pTabs->setCurrentIndex(1);
        // Here the popup stays open while several fields are marked with Space, and they are added
        // together on accepting.
        QTreeView *pArbol = AbreCampos(pTabs->currentWidget());
        for (char const *pszCampo : {"TOTAL", "OBSERVACIONES"}) {
            pArbol->setCurrentIndex(Fila(pArbol, {pszCampo}));
            QTest::keyClick(pArbol, Qt::Key_Space);
        }
        m_p->Foto("asistente_formulario_elegir", pArbol->window());
        Boton(pArbol->window(), "Aceptar")->click();
        QCOMPARE(Filas(pTabs->currentWidget()), QStringList({"ORDENES", "#TOTAL", "#OBSERVACIONES"}));

        pTabs->setCurrentIndex(2);
        // Only the page's own menu is wanted, not one that belongs to a widget further down.
        auto *pMenu = pTabs->currentWidget()->findChild<QMenu *>(QString(), Qt::FindDirectChildrenOnly);
        // Makes the menu prepare its entries without opening it.
        emit pMenu->aboutToShow();
        QCOMPARE(pMenu->actions().size(), 5);
        Accion(pMenu, "Eliminar controlado")->trigger();
        QCOMPARE(Filas(pTabs->currentWidget(), 1), QStringList({"Aceptar", "Cancelar", "Eliminar"}));
        m_p->Foto("asistente_formulario_botones", pAsistente);

        Boton(pAsistente, "< Retroceder")->click();      // going back must keep the input
        Boton(pAsistente, "Siguiente >")->click();
        // The table's row and the five fields are still there.
        QCOMPARE(Filas(pTabs->widget(0)).size(), 6);
        Boton(pAsistente, "Siguiente >")->click();
        m_p->Foto("asistente_formulario_fin", pAsistente);
    }

private slots:
    void init() { m_p = std::make_unique<EntornoAbierto>(); }
    void cleanup()
    {
        // The environment goes before the boxes are deleted, since its views work on objects in
        // them.
        m_p.reset();
        GetEstibador()->DeleteAllCajasAplicacion();      // boxes that the client has loaded
        GetEstibador()->DeleteAllCajasDatos();
    }

    void delAsistenteAlCliente()
    {
        QVERIFY(m_p->AbreEnServidor(true));
        m_p->Senala(m_p->Objeto(T::Formulario, "F_ORDEN"));
        const int nObjetos = Principales().size();
        // The checks at the top of the second round show that cancelling a completely filled
        // wizard leaves no object and no modified box.
        for (char const *pszBoton : {"Cancelar", "Finalizar"}) {
            QCOMPARE(Principales().size(), nObjetos);
            QVERIFY(!GetEstibador()->HayCajasModificadas());
            // Must be set before the menu command, which opens the wizard.
            AlAbrirDialogo([&](QWidget *pAsistente) {
                RellenaAsistente(pAsistente);
                // After a failure the wizard is cancelled, because the test couldn't go on while
                // the dialog is open.
                Boton(pAsistente, QTest::currentTestFailed() ? "Cancelar" : pszBoton)->click();
            });
            m_p->Elige("Nuevo formulario");
        }
        QVERIFY(qobject_cast<VCMapFormularioEditView *>(m_p->Ventana().GetEditViewActual()));
        // The finished form is opened in the designer at once.
        QCOMPARE(m_p->Ventana().GetEditViewActual()->GetMapObjeto(), m_p->Objeto(T::Formulario, "ORDEN_BREVE"));
        QCOMPARE(m_p->GetErrores(), QStringList());
        m_p->Foto("asistente_formulario_hecho");

        TallerFormularios cliente;
        QVERIFY(GuardaYAbreCliente(cliente));
        // Looked up again, because the form made above went away with the environment.
        VCMapObjeto const *pFormulario = cliente.Objeto(T::Formulario, "ORDEN_BREVE");
        const auto pVivo = EnCliente(cliente, pFormulario);
        QCOMPARE(Defecto(*pVivo), QString());
        m_p->Foto("asistente_formulario_cliente", pVivo.get());
        // The focus arrives only with later events, so this waits for it. CLIENTES was moved to
        // the top of the first block and so is the first field to edit.
        QTRY_VERIFY(WidgetDe(*pVivo, Control(pFormulario, K::EdicionAlfabetica, "#CLIENTES.NAME"))->hasFocus());
        for (char const *pszSenda : {"#CLIENTES.NAME", "#VEHICULOS.CLIENTES.NAME", "#CLIENTES.PROVINCIAS.NAME"}) {
            VCMapObjeto const *pControl = Control(pFormulario, K::EdicionAlfabetica, pszSenda);
            QVERIFY2(pControl, pszSenda);
            QWidget *pWidget = WidgetDe(*pVivo, pControl);
            // Some edit controls are a line edit, others contain one. The stored value is asked
            // for without the leading #, as in CLIENTES.NAME.
            auto const *pLinea = pWidget->inherits("QLineEdit") ? static_cast<QLineEdit *>(pWidget) : pWidget->findChild<QLineEdit *>();
            QCOMPARE(pLinea->text(), cliente.Guardado("ORDENES", "1", pszSenda + 1));
        }
        auto *pEstado = qobject_cast<QComboBox *>(WidgetDe(*pVivo, Control(pFormulario, K::ComboBox, "#ESTADOS.NAME")));
        QCOMPARE(pEstado->currentText(), cliente.Guardado("ORDENES", "1", "ESTADOS.NAME"));
        QTest::keyClick(pEstado, Qt::Key_Down);
        const QString szElegido = pEstado->currentText();
        // Saves only if the key has really chosen another state; otherwise the comparison below
        // would prove nothing.
        QVERIFY(szElegido != cliente.Guardado("ORDENES", "1", "ESTADOS.NAME") && pVivo->doAltaModificacion());
        QCOMPARE(cliente.Guardado("ORDENES", "1", "ESTADOS.NAME"), szElegido);
    }

    void todoLoDelAsistenteEsCorrectoYSeAbre()
    {
        TallerFormularios cliente;
        QVERIFY(cliente.AbreMuestras());
        VCMapCaja *pCaja = m_p->Caja("MUESTRAS");
        pCaja->m_bBloqueada = true;
        // These errors aren't new: the client has resolved the insertion points.
        const QStringList aszErrores = m_p->GetErrores();
        // Defects are collected instead of stopping at the first, so one run names all the
        // combinations that fail.
        QStringList aszDefectos;
        // Takes its own copy of the request because it sets the identifier. Every case needs a
        // different one, since all the forms stay in the same box until the errors are counted.
        const auto prueba = [&](Pedido pedido, QString const &szCaso) {
            pedido.id = VCIdentificadorPrimario(szCaso);
            const auto pVivo = EnCliente(cliente, mapwizard_CreateFormulario(pCaja, pedido));
            if (const QString szDefecto = pVivo ? Defecto(*pVivo) : "refused"; !szDefecto.isEmpty())
                aszDefectos.append(szCaso + ": " + szDefecto);
        };

        VCMapObjeto const *pOrdenes = cliente.Objeto(T::Tabla, "ORDENES");
        // One list of fields for each possible block; a template with fewer blocks uses only the
        // first ones.
        const QList<QList<tagInfoBloqueCampoControl>> campos {
            {Campo(pOrdenes, "ID"), Campo(pOrdenes, "CLIENTES", eIdYNombreMaestro), Campo(pOrdenes, "FECHA", 7)},
            {Campo(pOrdenes, "ESTADOS"), Campo(pOrdenes, "VEHICULOS")}, {Campo(pOrdenes, "TOTAL")}};
        int nCaso = 0;
        for (int nPlantilla = 0; nPlantilla < NumeroPlantillasBloques; nPlantilla++) {
            // The value -1 means a form without buttons; its position is then passed as 0.
            for (int nPosicion = -1; nPosicion < NumeroPosiciones; nPosicion++) {
                for (int nDistribucion = 0; nDistribucion < NumeroDistribuciones; nDistribucion++, nCaso++) {
                    Pedido pedido;
                    pedido.tabla = pOrdenes->GetFullID();
                    pedido.nPlantilla = nPlantilla;
                    pedido.nPosicionBotones = qMax(0, nPosicion);
                    // The alignments change with the running number instead of having loops of
                    // their own, which keeps the number of forms down. Case 5 gets horizontal 1
                    // and vertical 5 / 2 % 3 = 2.
                    pedido.eAlineacionH = EMIAlineacionHorizontalGeneric(nCaso % 4);
                    pedido.eAlineacionV = EMIAlineacionVerticalGeneric(nCaso / 2 % 3);
                    if (nPosicion >= 0)
                        pedido.aBotones = {{EMIComandosControl::Aceptar, "Aceptar"}, {EMIComandosControl(-1), ""}};
                    for (int n = 0; n < GetNumBloquesPlantillaBloques(nPlantilla); n++)
                        pedido.aBloques.append({nDistribucion, (nCaso + n) % 2 == 0, campos[n]});
                    for (const bool bLayouts : {false, true}) {
                        pedido.bLayouts = bLayouts;
                        // The first form is called P0_B0_D0_L0. B is the button position plus one,
                        // so B0 has no buttons.
                        prueba(pedido, QString("P%1_B%2_D%3_L%4").arg(nPlantilla).arg(nPosicion + 1).arg(nDistribucion).arg(bLayouts));
                    }
                }
            }
        }
        // A form with all fields for each table, and a form without a table.
        QList<VCMapObjeto const *> tablas {nullptr};
        pCaja->GetAllObjetos(T::Tabla, tablas);
        for (VCMapObjeto const *pTabla : qAsConst(tablas)) {
            Pedido pedido;
            pedido.tabla = pTabla ? pTabla->GetFullID() : VCIdentificadorRef();
            pedido.nPlantilla = eUnBloque;
            pedido.aBloques = {{nCaso++ % NumeroDistribuciones, false, {}}};
            for (VCMapObjeto const *pCampo : pTabla ? FilasSelector::Hijos(pTabla, T::Campo) : QList<VCMapObjeto const *>()) {
                // Fields without a default template are left out.
                if (const auto campo = Campo(pTabla, pCampo->GetIdentificador().GetBytes()); campo.nPlantilla >= 0)
                    pedido.aBloques[0].aCampos.append(campo);
            }
            prueba(pedido, "T_" + (pTabla ? pTabla->GetIdentificador().GetTexto() : QString()));
        }
        QVERIFY2(aszDefectos.isEmpty(), qPrintable(aszDefectos.join("; ")));
        QCOMPARE(m_p->GetErrores(), aszErrores);
        QCOMPARE(cliente.m_mensajes, QStringList());
    }

    void conSusLayoutsAplicadosTodoEstaComoEnElCliente()
    {
        TallerFormularios cliente;
        QVERIFY(cliente.AbreMuestras());
        Avisos avisos;
        QStringList aszDistintos;
        // All forms are measured in the client first, then in the designer, one after the other.
        for (VCMapObjeto *pFormulario : Principales()) {
            if (pFormulario->GetTipo() != T::Formulario)
                continue;
            const auto pVivo = EnCliente(cliente, pFormulario);
            if (!pVivo)                                  // the form's own event handler refuses to open it
                continue;
            // The object pointers can serve as keys because the client and the designer use the
            // same objects here.
            QHash<VCMapObjeto const *, QRect> enDiseno;
            {
                pFormulario->GetCaja()->m_bBloqueada = true;
                const QSize suyo(GetAnchoFormulario(pFormulario), GetAltoFormulario(pFormulario));
                const auto ponSize = [pFormulario](QSize const &size) {
                    SetAnchoFormulario(pFormulario, size.width());
                    SetAltoFormulario(pFormulario, size.height());
                };
                // The layouts must be applied at the size the client really uses, or each
                // stretched control would differ.
                ponSize(pVivo->size());                  // splitters and views can make it larger in the client
                VCMapFormularioEditView vista(pFormulario);
                vista.show();
                vista.OnAplicarLayouts();
                for (VCCtrlBase const *pControl : vista.GetTrackerActivo()->GetContenedor()->GetControles())
                    enDiseno.insert(pControl->GetMapObjeto(), pControl->GetWidget()->geometry());
                ponSize(suyo);                           // the form can be a page of a later one
            }
            for (int n = 0; n < pVivo->GetNumeroControles(); n++) {
                QWidget const *pWidget = pVivo->GetWidgetControl(n);
                VCMapObjeto const *pControl = pVivo->GetMapControl(n);
                // Only what the client shows is compared. A control that the designer doesn't have
                // gives an empty rectangle and so is reported as well.
                if (pWidget && pWidget->isVisible() && RectEn(pVivo.get(), pWidget) != enDiseno[pControl])
                    aszDistintos.append(pControl->GetFullID().ObtenerIDLegible() + ' ' + Texto(enDiseno[pControl]) + " / "
                                        + Texto(RectEn(pVivo.get(), pWidget)));
            }
        }
        QVERIFY2(aszDistintos.isEmpty(), qPrintable(aszDistintos.join("; ")));
    }

    void unCampoYUnaColumnaLleganAlCliente()
    {
        QVERIFY(m_p->AbreEnServidor(true));
        VCMapObjeto *pFormulario = Abre(T::Formulario, "F_CLIENTE");
        VCMapObjeto const *pVecino = Control(pFormulario, K::EdicionNumerica, "#LIMITE");
        m_p->Foto("diseno_formulario");
        // Dropped 100 to the left of the neighbour's edit field and 2 below it, where there is
        // room for the label too.
        SueltaCampo("NIF", Lienzo(), Visto(pVecino).bottomLeft() + QPoint(-100, 2));
        VCMapObjeto const *pNuevo = Elegidos().value(2);  // its row and its label are selected before it
        QVERIFY(pNuevo && GetContenidoControl(pNuevo).GetFormula() == "#NIF");
        // Kept by value, since the object itself won't outlive the change to the client.
        const VCIdentificadorPrimario idNuevo = pNuevo->GetIdentificador();
        // The neighbour's label comes directly before it in the order of the controls.
        VCMapObjeto const *pEtiqueta = Elegidos().at(1), *pEtiquetaVecina = Controles().at(Controles().indexOf(pVecino) - 1);
        // Aligns the new field with its neighbour and the new label with the neighbour's. The
        // model has to be clicked last, because the commands adapt the others to it, and Esc first
        // clears the old selection.
        for (const auto &[pSuyo, pModelo] : {std::pair(pNuevo, pVecino), std::pair(pEtiqueta, pEtiquetaVecina)}) {
            m_p->Pulsa("Esc");
            Clic(pSuyo);
            Clic(pModelo, Qt::ShiftModifier);
            Haz("Alinea izquierda");
            Haz("Mismo ancho");
        }
        QCOMPARE(GetXControl(pNuevo), GetXControl(pVecino));
        m_p->Pulsa("Ctrl+Return");
        m_p->Foto("diseno_formulario_campo");
        QVERIFY(GetAltoFormulario(pFormulario) < 600);   // no room for the page that is only an insertion point

        // A second object is changed in the same session, so that saving everything has to cover
        // the form and the grid.
        VCMapObjeto const *pRejilla = m_p->Abre<VCMapObjetoEditView>(T::Rejilla, "REJ_CLIENTES")->GetMapObjeto();
        const int nColumnas = NumeroColumnasRejilla(pRejilla);
        Accion(m_p->Ventana().GetEditViewActual(), "Añadir columna")->trigger();

        TallerFormularios cliente;
        QVERIFY(GuardaYAbreCliente(cliente));
        QCOMPARE(NumeroColumnasRejilla(cliente.Objeto(T::Rejilla, "REJ_CLIENTES")), nColumnas + 1);
        // The old pointer went with the environment; from here on, the client's own form is used.
        pFormulario = cliente.Objeto(T::Formulario, "F_CLIENTE");
        const auto pVivo = EnCliente(cliente, pFormulario);
        m_p->Foto("diseno_formulario_cliente", pVivo.get());
        QCOMPARE(Defecto(*pVivo), QString());
        auto const *pLinea = qobject_cast<QLineEdit *>(pVivo->GetControl(idNuevo));
        QCOMPARE(pLinea->text(), cliente.Guardado("CLIENTES", "1", "NIF"));
        // The new field begins at the same x as the name's field in the client too, so the
        // alignment made in the designer has survived saving and layout.
        QCOMPARE(pLinea->x(), WidgetDe(*pVivo, Control(pFormulario, K::EdicionAlfabetica, "#NAME"))->x());
    }
};

ENTORNO_MAIN(tst_EntornoDisenoYCliente)
#include "tst_entorno_disenoycliente.moc"
