// Checks every object of the workshop application and the examples, in its editor and in the dock "Propiedades".
#include "entornoabierto.h"
#include "frame/vchistorial.h"
#include "model/filaobjeto.h"
#include <QTreeView>

using T = EMITipoMapObjeto;

// Opens objects of many kinds in their editors and the property grid, and compares the contents of
// their main object before and after. Looking must change nothing, whether the boxes can be edited
// or are locked by another user, and undo and redo must restore the exact contents after a change.
// A further test looks for keys that both the menus and an editor claim. The objects come from a
// recursive walk that is thinned out to representatives, kept in handles that turn null when their
// object is deleted. Failures inside the helpers don't end the calling test, so it has to ask for
// them.
static void Reune(VCMapObjeto *pObjeto, QList<VCObjetoVivo> &objetos)
{
    objetos.append(pObjeto);
    RecorreHijos(pObjeto, [&objetos](VCMapObjeto *pHijo) { Reune(pHijo, objetos); });
}

// Returns the object and those below it, but mostly only one of each kind and type: the rest would only take time.
static QList<VCObjetoVivo> Representantes(VCMapObjeto *pPrincipal)
{
    QList<VCObjetoVivo> todos, elegidos;
    Reune(pPrincipal, todos);
    QSet<QPair<T, QString>> vistos;
    for (VCMapObjeto *pObjeto : qAsConst(todos)) {
        // Where the first property is a choice from a list, its value counts as part of the kind:
        // two controls with different values there are both kept, two with the same value only
        // once. For other objects the text stays empty and the type alone decides.
        const bool bConTipo = VCMapObjeto::GetTipoEditorPropiedad(pObjeto->GetTipo(), 0) == EMITipoEditor::Enumeracion;
        const QPair<T, QString> clase(pObjeto->GetTipo(), bConTipo ? pObjeto->variantDataPropiedad(0).toString() : QString());
        // Fields and the objects for which EsSubObjetoVIP holds are kept even if their kind has
        // been seen. The main object comes first in the list, so it is always among the chosen.
        if (!vistos.contains(clase) || pObjeto->EsSubObjetoVIP() || pObjeto->GetTipo() == T::Campo)
            elegidos.append(pObjeto);
        vistos.insert(clase);
    }
    return elegidos;
}

// Returns bytes, as the check macros take a plain C string as message. The temporary lives until
// the check has been evaluated.
static QByteArray Descriptor(VCMapObjeto const *pObjeto)
{
    return GetNombreTipo(pObjeto->GetTipo()).toUtf8() + ' ' + pObjeto->GetFullID().ObtenerIDLegible().toUtf8();
}

// Reads the property as Valor, lets the function change the copy in place and writes it back.
// Valor must be the type that belongs to the property's data type, which the switch below takes
// care of.
template <typename Valor, typename Cambio> static bool Altera(VCMapObjeto *pObjeto, int n, Cambio cambio)
{
    Valor valor = VCFilaObjeto(pObjeto, n).Valor<Valor>();
    cambio(valor);
    return pObjeto->SetDataPropiedad(n, valor);
}

// Gives a property of any type another value. False if that isn't possible.
static bool CambiaPropiedad(VCMapObjeto *p, int n)
{
    using D = EMITipoDeDato;
    const auto vacia = [](auto &valor) { valor = {}; };
    // Always gives a different number without leaving the range of any type: 5 becomes 4, 1
    // becomes 0, and 0 or -3 becomes 1.
    const auto otroNumero = [](auto &nValor) { nValor = nValor > 0 ? nValor - 1 : 1; };
    switch (VCMapObjeto::GetTipoDeDatoPropiedad(p->GetTipo(), n)) {
    case D::Identificador: return Altera<VCIdentificadorPrimario>(p, n, vacia);
    case D::Referencia: return Altera<VCIdentificadorRef>(p, n, vacia);
    case D::IdentificadorTotal: return Altera<VCIdentificadorTotal>(p, n, vacia);
    case D::TextoIdiomas: return Altera<VCStringsMapIdiomas>(p, n, [](auto &textos) { textos += VCStringsMapIdiomas("otro"); });
    case D::Texto: case D::SegunObjeto: case D::SendaControl: case D::SendaScript:
        return Altera<QString>(p, n, [](QString &sz) { sz += "X"; });
    case D::ListaTextos: return Altera<QStringList>(p, n, [](auto &asz) { asz.append("otro"); });
    case D::Formula: return Altera<VCFormula>(p, n, [](auto &formula) { formula = VCFormula("41 + 1"); });
    case D::ListaFormulas: return Altera<VCListaFormulas>(p, n, [](auto &formulas) { formulas.append(VCFormula("1")); });
    case D::ListaIdFormulas: return Altera<VCListaIdFormulas>(p, n, [](auto &pares) {
        pares.append({VCIdentificadorPrimario("A"), VCFormula("1")});
    });
    case D::Logico: return Altera<bool>(p, n, [](bool &b) { b = !b; });
    // An eighth has an exact binary form, so adding it brings no rounding of its own.
    case D::Real: return Altera<double>(p, n, [](double &d) { d += 0.125; });
    case D::Entero8: return Altera<signed char>(p, n, otroNumero);
    case D::Natural8: return Altera<unsigned char>(p, n, otroNumero);
    case D::Entero16: return Altera<short>(p, n, otroNumero);
    case D::Natural16: return Altera<unsigned short>(p, n, otroNumero);
    case D::Entero32: return Altera<int>(p, n, otroNumero);
    case D::Natural32: return Altera<unsigned int>(p, n, otroNumero);
    case D::Color: return Altera<VCColor>(p, n, [](auto &color) { color = VCColor(QColor(1, 2, 3)); });
    case D::Fuente: return Altera<VCFont>(p, n, [](auto &fuente) { fuente = VCFont(QFont("Serif", 21)); });
    case D::Imagen: return Altera<VCImagen>(p, n, vacia);
    // Types without a case are reported as not changed, and the caller doesn't count them as done.
    default: return false;
    }
}

class tst_EntornoObjetos : public QObject
{
    Q_OBJECT
    std::unique_ptr<EntornoAbierto> m_p;

    QTreeView *Propiedades() const { return m_p->EnDock<QTreeView>("Propiedades"); }

    // Visits each row of the property grid, which opens its editor and closes the one before.
    void RecorrePropiedades() const
    {
        QTreeView *pArbol = Propiedades();
        // The dock may have no grid to visit, and then there is nothing to do.
        if (!pArbol)
            return;
        pArbol->setFocus();
        const QPersistentModelIndex carpeta = pArbol->model()->index(0, 0);
        pArbol->expand(carpeta);
        // The number of rows is asked for each time, and the folder is held by a persistent index,
        // in case visiting a row changes the model.
        for (int n = 0; n < pArbol->model()->rowCount(carpeta); n++)
            pArbol->setCurrentIndex(pArbol->model()->index(n, 1, carpeta));
        // Leaves the last property, so that its editor is closed like the others.
        pArbol->setCurrentIndex(carpeta);
    }

    void MiraTodos(bool bEditables)
    {
        for (VCMapObjeto *pPrincipal : Principales()) {
            const QByteArray baAntes = Contenido(pPrincipal);
            for (VCMapObjeto *pObjeto : Representantes(pPrincipal)) {
                auto *pVista = qobject_cast<VCMapObjetoEditView *>(m_p->Ventana().AbreObjeto(pObjeto));
                m_p->Calma();
                // Some objects open no editor of this class. For them only the contents and the
                // undo stack are checked.
                QVERIFY2(!pVista || pVista->EsEditable() == bEditables, Descriptor(pObjeto));
                RecorrePropiedades();
                if (!bEditables && pVista) {
                    pVista->setFocus();
                    // Keys that would change an editable object. In one that is open for reading
                    // they must have no effect.
                    for (char const *pszTeclas : {"Ctrl+C", "Ctrl+X", "Ctrl+V", "Del", "Ctrl+Z"})
                        m_p->Pulsa(pszTeclas);
                }
                QVERIFY2(!m_p->Ventana().GetHistorial().GetPilaDeshacer(), Descriptor(pObjeto));
            }
            // The views are closed before the contents are compared, so that whatever an editor
            // writes on closing is noticed too.
            m_p->Ventana().CierraVistas([](QWidget *) { return true; });
            QVERIFY2(Contenido(pPrincipal) == baAntes && !GetEstibador()->HayCajasModificadas(), Descriptor(pPrincipal));
        }
    }

    // Changes the object as the property grid does. Then undoes, redoes and undoes the change with the keys, each time
    // with the focus in another part of the window.
    void CambiaYDeshace(VCObjetoVivo const &pObjeto, int nFila, EPropiedadComun eComun, std::function<void()> const &cambio)
    {
        VCMapObjeto const *pPrincipal = pObjeto->GetObjetoPrincipal();
        // Put together before the change, as this may alter the identifier or delete the object
        // that the text describes.
        const QByteArray baCaso = Descriptor(pObjeto) + ", " + VCMapObjetoEditView::GetTextoModificar(pObjeto, nFila, eComun).toUtf8();
        QWidget *pVista = m_p->Ventana().AbreObjeto(pObjeto);
        const QByteArray baAntes = Contenido(pPrincipal);
        NotificaAntesModificar(nullptr, pObjeto, nFila, eComun);
        cambio();
        NotificaModificado(nullptr, pObjeto, nFila, eComun);
        const QByteArray baDespues = Contenido(pPrincipal);

        QList<QWidget *> focos {&m_p->Arbol(), qobject_cast<VCMapObjetoEditView *>(pVista), Propiedades()};
        // An object may have no editor or no grid. The tree is always there, so the list is never
        // empty.
        focos.removeAll(nullptr);
        for (const bool bDeshacer : {true, false, true}) {
            // With three parts, the first call undoes in the tree, redoes in the editor and undoes
            // in the grid.
            focos.at(m_nFoco++ % focos.size())->setFocus();
            m_p->Pulsa(bDeshacer ? "Ctrl+Z" : "Ctrl+Shift+Z");
            QVERIFY2(Contenido(pPrincipal) == (bDeshacer ? baAntes : baDespues), baCaso);
        }
        // One extra step, so that with three parts the next call begins one part further on: 4 % 3
        // = 1, the editor.
        m_nFoco++;
        // The handle is null if the object didn't survive. The last step was an undo, so it must
        // still exist.
        QVERIFY2(pObjeto, baCaso);
    }
    int m_nFoco = 0;

private slots:
    void init() { m_p = std::make_unique<EntornoAbierto>(); }
    void cleanup() { m_p.reset(); }

    void mirarNoCambiaNada()
    {
        QVERIFY(m_p->AbreLocal());
        MiraTodos(true);
    }

    void loQueTieneOtroSeAbreParaLeer()
    {
        QVERIFY(m_p->AbreEnServidor());
        // All boxes are taken before the first object is opened, so every editor must come up for
        // reading only.
        for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas())
            QVERIFY(m_p->OtroBloquea(pCaja));
        MiraTodos(false);
    }

    // Compares the keys of all menus with those of each editor's commands, and with those that its widgets handle themselves. The
    // keys of undo, the clipboard, deleting and finding mean the same everywhere.
    void ningunEditorUsaLasTeclasDelMenu()
    {
        QVERIFY(m_p->AbreLocal());
        using K = QKeySequence;
        QList<K> teclas;
        for (QAction const *pMenu : m_p->Ventana().menuBar()->actions()) {
            for (QAction const *pEntrada : pMenu->menu()->actions())
                teclas += pEntrada->shortcuts();
        }
        // These keys may be handled by an editor itself, so they are taken out before the
        // comparison.
        for (K::StandardKey eComun : {K::Undo, K::Redo, K::Cut, K::Copy, K::Paste, K::Delete, K::Find}) {
            for (K const &tecla : K::keyBindings(eComun))
                teclas.removeAll(tecla);
        }
        QVERIFY(teclas.size() > 20);
        // Kind of object. False: it has no editor for its kind, such as a process in JavaScript.
        QSet<QPair<T, bool>> vistos;
        QStringList aszSuyas;
        for (VCMapObjeto *pPrincipal : Principales()) {
            std::vector<VCFilaVista> const &filas = m_p->Ventana().m_aVistas;
            // True if the window's table has a view for this type whose condition, if there is
            // one, accepts the object. Two processes in different languages can therefore count as
            // two kinds.
            const QPair<T, bool> clase(pPrincipal->GetTipo(), std::any_of(filas.begin(), filas.end(), [=](VCFilaVista const &fila) {
                return fila.eTipo == pPrincipal->GetTipo() && (!fila.Vale || fila.Vale(pPrincipal));
            }));
            QWidget *pVista = vistos.contains(clase) ? nullptr : m_p->Ventana().AbreObjeto(pPrincipal);
            if (!pVista)
                continue;
            // Recorded only once a view has opened, so that a kind whose first object opens none
            // gets another chance with the next.
            vistos.insert(clase);
            // The controls are opened too, before the commands are collected, so that those an
            // editor adds for them are included.
            RecorreHijos(pPrincipal, [this](VCMapObjeto *pHijo) {
                if (pHijo->GetTipo() == T::Control)
                    m_p->Ventana().AbreObjeto(pHijo);
            });
            m_p->Calma();
            pVista->setFocus();
            for (QAction const *pAction : pVista->findChildren<QAction *>()) {
                for (K const &tecla : pAction->shortcuts())
                    if (teclas.contains(tecla))
                        aszSuyas += tecla.toString() + ' ' + pAction->text();
            }
            for (K const &tecla : qAsConst(teclas)) {
                // The first key of a sequence is one number that holds key and modifiers together,
                // and the event wants them apart. Ctrl+S is 0x04000053: the mask splits it into
                // 0x53 for S and 0x04000000 for Ctrl.
                QKeyEvent pregunta(QEvent::ShortcutOverride, tecla[0] & ~Qt::KeyboardModifierMask, Qt::KeyboardModifiers(tecla[0] & Qt::KeyboardModifierMask));
                // A new event counts as accepted, so without this every key would seem to be
                // taken. A widget accepts the event to say that it wants the key for itself and
                // not as a shortcut.
                pregunta.ignore();
                QApplication::sendEvent(QApplication::focusWidget(), &pregunta);
                if (pregunta.isAccepted())
                    aszSuyas += tecla.toString() + ' ' + pVista->metaObject()->className();
            }
        }
        // Compared as text and not just tested, so that a failure names the keys and who uses
        // them.
        QCOMPARE(aszSuyas.join(", "), "");
        QVERIFY(vistos.size() > 10);
    }

    // Changes one property of each data type for each kind of object. Leaves out pictures,
    // whose editor records only changes of the image.
    void deshacerDevuelveYRehacerRepone()
    {
        QVERIFY(m_p->AbreLocal());
        m_p->Ventana().setUpdatesEnabled(false);             // painting takes half of the time
        // Pairs of object type and data type that have been tried with success. In place of the
        // data type, -1 stands for the identifier.
        QSet<QPair<T, int>> hechos;
        for (VCMapObjeto *pPrincipal : Principales()) {
            for (VCObjetoVivo const &pObjeto : Representantes(pPrincipal)) {
                // The handle is tested before it is used, as changing one object can delete
                // another that is still in the list.
                const T eTipo = pObjeto ? pObjeto->GetTipo() : T::Ninguno;
                if (eTipo == T::Dibujo || !pObjeto || pObjeto->EsObjetoAuto())    // null: an earlier change has deleted it
                    continue;
                m_p->Senala(pObjeto);
                if (!hechos.contains({eTipo, -1}) && !pObjeto->EsIdentificadorDisabled() && eTipo != T::Instruccion) {
                    hechos.insert({eTipo, -1});
                    CambiaYDeshace(pObjeto, -1, VCMapObjeto::Identificador, [&] {
                        pObjeto->SetIdentificador(VCIdentificadorPrimario("OTRO"), true);
                    });
                }
                // A failed check only leaves the helper it is in, so the loop must ask whether the
                // test has failed.
                for (int n = 0; n < VCMapObjeto::GetNumeroPropiedades(eTipo) && !QTest::currentTestFailed(); n++) {
                    const QPair<T, int> caso(eTipo, int(VCMapObjeto::GetTipoDeDatoPropiedad(eTipo, n)));
                    if (hechos.contains(caso) || !pObjeto->IsEnablePropiedad(n))
                        continue;
                    CambiaYDeshace(pObjeto, n, VCMapObjeto::NingunaComun, [&] {
                        if (CambiaPropiedad(pObjeto, n))
                            hechos.insert(caso);
                    });
                }
                if (QTest::currentTestFailed())
                    return;
            }
            m_p->Ventana().CierraVistas([](QWidget *) { return true; });
        }
        // Every change has been undone by now, so a complete check of the solution must find no
        // errors.
        QCOMPARE(EntornoAbierto::GetErrores(), QStringList());
    }
};

ENTORNO_MAIN(tst_EntornoObjetos)
#include "tst_entorno_objetos.moc"
