// Random changes while several editors are open, made as in the project tree and in the property grid. They are undone and
// redone with the focus in any editor or in the tree.
#include "azar.h"
#include "catalogue/data/trigger.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/processes/instruccion.h"
#include "entornoabierto.h"
#include "frame/vchistorial.h"
#include "model/vcmaperrorinfo.h"
#include "project/objetosproyecto.h"
#include <QRandomGenerator>
#include <QStatusBar>

using T = EMITipoMapObjeto;
using E = EntornoAbierto;

// Plays random gestures and keeps its own record of what they should have done. Cambia makes
// changes and notes them in m_comentarios and m_juntos; Deshace presses undo or redo and compares
// the comments before and after with these notes; MiraNombres then looks for broken references.
// Objects are remembered by type and identifier instead of by pointer, since deleting and undoing
// can replace them.
class tst_EntornoDeshacerAlAzar : public QObject
{
    Q_OBJECT
    std::unique_ptr<E> m_p;
    // All choices are drawn from here through Hasta, so a seed repeats the same gestures.
    QRandomGenerator m_azar;
    QStringList m_gestos;
    QList<QPair<T, QString>> m_objetos;                      // objects that are changed
    QMap<QString, QStringList> m_juntos;                     // comments given to two objects at once, with these objects
    QSet<QString> m_separados;                               // those of m_juntos that may remain in one of the objects
    QMap<QString, QStringList> m_comentarios;                // by object: its comments up to now, in their order
    // By object: number of the last change before its editor was closed or the object
    // deleted. Undo steps of that editor are lost then.
    QMap<QString, int> m_cerrados;
    // Serves as the text of each new comment, so a comment tells which change it came from and can
    // be compared with m_cerrados as a number.
    int m_nCambio = 0;

    // Returns 0 to n - 1, so Hasta(3) used as a condition is true in two of three cases.
    int Hasta(int n) { return int(m_azar.bounded(n)); }
    VCMapObjeto *Uno()
    {
        const auto &[eTipo, szID] = m_objetos.at(Hasta(m_objetos.size()));
        // Null if the object is deleted at the moment. Callers must check for it.
        return E::Objeto(eTipo, szID.toLatin1());
    }
    QByteArray Historia() const { return m_gestos.mid(qMax(0, m_gestos.size() - 40)).join(" | ").toUtf8(); }
    // Returns the object, or one of its triggers or event handlers, which have editors of their own.
    VCMapObjeto *UnoCon(VCMapObjeto *pPrincipal)
    {
        QList<VCMapObjeto *> objetos {pPrincipal};
        for (const T eTipo : {T::Trigger, T::EventoSlot}) {
            if (VCMapObjeto::Subcaja const *pSuyos = pPrincipal->GetSubcaja(eTipo))
                objetos += pSuyos->values();
        }
        return objetos.at(Hasta(objetos.size()));
    }
    static QString Id(VCMapObjeto const *pObjeto)
    {
        // Puts the parents in front, separated by "/", so that a trigger can be told from those of
        // other tables in the failure message.
        return (pObjeto->GetObjetoPadre() ? Id(pObjeto->GetObjetoPadre()) + "/" : QString()) + pObjeto->GetIdentificador().GetTexto();
    }
    static QMap<QString, QString> Comentarios()
    {
        QMap<QString, QString> comentarios;
        for (VCMapObjeto const *pObjeto : Principales())
            comentarios.insert(pObjeto->GetFullID().GetTexto(), pObjeto->GetComentarios());
        return comentarios;
    }

    void Comenta(VCMapObjeto *pObjeto, QString const &szTexto)
    {
        QStringList &comentarios = m_comentarios[pObjeto->GetFullID().GetTexto()];
        // The comment from before the first change becomes entry 0, so that undoing this change
        // also leads to a known entry.
        if (comentarios.isEmpty())
            comentarios.append(pObjeto->GetComentarios());
        // Drops what comes after the current comment, as a new change drops the steps that could
        // be redone. With "", "1", "2" and "1" current after an undo, comment "3" leaves "", "1",
        // "3".
        comentarios = comentarios.mid(0, comentarios.indexOf(pObjeto->GetComentarios()) + 1) + QStringList(szTexto);
        // The change has to be enclosed by both notifications: the first comes while the old
        // comment is still there, the second when the new one is set.
        NotificaAntesModificar(nullptr, pObjeto, -1, VCMapObjeto::Comentarios);
        pObjeto->SetComentarios(szTexto);
        NotificaModificado(nullptr, pObjeto, -1, VCMapObjeto::Comentarios);
    }
    void Cambia()
    {
        VCMapObjeto *pUno = Uno(), *pOtro = Uno();
        const QString szTexto = QString::number(++m_nCambio);
        if (!pUno || !pOtro)
            return;
        m_p->Ventana().MuestraDock(&m_p->Arbol());
        switch (Hasta(7)) {
        case 0: case 1:
            pUno = UnoCon(pUno);
            Comenta(pUno, szTexto);
            m_gestos << Id(pUno) + "=" + szTexto;
            break;
        case 2: {                                            // as the property grid changes all selected objects
            if (pUno == pOtro)
                break;
            Comenta(pUno, szTexto);
            // Only the second change is made inside Junta, which joins it to the step of the
            // first. One undo should then take back both.
            m_p->Ventana().GetHistorial().Junta([&] { Comenta(pOtro, szTexto); });
            m_juntos.insert(szTexto, {pUno->GetFullID().GetTexto(), pOtro->GetFullID().GetTexto()});
            m_gestos << Id(pUno) + "," + Id(pOtro) + "=" + szTexto;
            break;
        }
        case 3: case 4: {
            VCMapObjeto::Subcaja const *pCampos = pUno->GetTipo() == T::Tabla ? pUno->GetSubcaja(T::Campo) : nullptr;
            if (!pCampos)
                break;
            VCMapObjeto *pCampo = pCampos->values().at(Hasta(pCampos->size()));
            m_gestos << Id(pUno) + "." + Id(pCampo) + "->C" + szTexto;
            CambiaIdentificador(nullptr, pCampo, VCIdentificadorPrimario("C" + szTexto));
            break;
        }
        case 5:
            CreaObjetos(m_p->Ventana(), pUno->GetCaja(), [&] { return QList<VCMapObjeto *> {pUno->GetCaja()->NewObjeto(pUno->GetTipo())}; });
            m_gestos << "new " + pUno->GetCaja()->m_szAlias;
            break;
        default:
            // Deletes in only one of three cases, about 1 in 21 changes, because MiraNombres
            // checks nothing while an object is missing.
            if (Hasta(3))
                break;
            m_gestos << "delete " + Id(pUno);
            // Noted before the deletion, while pUno can still be asked for its identifier.
            m_cerrados[pUno->GetFullID().GetTexto()] = m_nCambio;
            BorraObjetos(m_p->Ventana(), pUno->GetCaja(), {pUno}, {}, VCUndoCommandProyecto::eBorrar);
        }
    }

    // Opens the object's editor. False: it contains undo steps, but "Deshacer" finds none.
    bool EstaAMano(VCMapObjeto *pEditado)
    {
        // Opening the object also brings its editor to the front, so that the keys sent afterwards
        // go to it.
        auto const *pEditor = qobject_cast<VCMapObjetoEditView *>(m_p->Ventana().AbreObjeto(pEditado));
        return !pEditor || !pEditor->GetUndoStack()->canUndo() || m_p->Ventana().GetHistorial().GetPilaDeshacer();
    }

    // In an editor, undo and redo may only change its object and those that were changed together with it. They must change
    // back together, or a message must say that they don't.
    void Deshace()
    {
        const bool bEnEditor = m_p->Ventana().GetEditViewActual() && Hasta(3);
        VCMapObjeto *pEditado = bEnEditor ? m_p->Ventana().GetEditViewActual()->GetMapObjeto() : nullptr;
        if (bEnEditor)
            QVERIFY2(EstaAMano(pEditado), Historia() + " -- can't be undone: " + Id(pEditado).toUtf8());
        else
            m_p->Ventana().MuestraDock(&m_p->Arbol());
        // Copied before the key is sent, as pEditado may not outlive the undo.
        const QString szEditado = bEnEditor ? pEditado->GetFullID().GetTexto() : QString();
        const QMap<QString, QString> antes = Comentarios();
        const bool bDeshacer = Hasta(3);
        char const *pszTeclas = bDeshacer ? "Ctrl+Z" : "Ctrl+Y";
        m_gestos << QString("%1 in %2").arg(pszTeclas, bEnEditor ? Id(pEditado) : "tree");
        // Cleared first, so that a message found after the key press must come from this undo or
        // redo.
        m_p->Ventana().statusBar()->clearMessage();
        m_p->Pulsa(pszTeclas);
        const bool bAvisado = !m_p->Ventana().statusBar()->currentMessage().isEmpty();
        const QMap<QString, QString> despues = Comentarios();
        // From an editor, no object may appear or vanish. From the tree this is allowed, since
        // undo there can take back a creation or a deletion.
        if (bEnEditor)
            QVERIFY2(antes.keys() == despues.keys(), Historia());
        for (auto it = antes.cbegin(); it != antes.cend(); ++it) {
            const QString szAhora = despues.value(it.key());
            if (szAhora == *it || !despues.contains(it.key()))
                continue;
            // The comment identifies the change: when undoing it is the one that disappears, when
            // redoing the one that appears.
            const QStringList suyos = m_comentarios.value(it.key()), aszJuntos = m_juntos.value(bDeshacer ? *it : szAhora);
            // Undo may go back only one entry. With "", "4", "9", going from "9" to "4" is right
            // (1 = 2 - 1), but going to "" would mean that two changes went at once.
            QVERIFY2(!bDeshacer || suyos.indexOf(szAhora) == suyos.indexOf(*it) - 1, Historia() + " -- others went along: " + it.key().toUtf8());
            for (QString const &szOtro : bDeshacer ? aszJuntos : QStringList()) {
                // The other object has to follow only if it still shows this comment, no message
                // has separated the two, and its undo step still exists. If change 12 was made and
                // its editor closed at 15, 12 > 15 is false and it may stay behind.
                const bool bLoTiene = antes.value(szOtro) == *it && !m_separados.contains(*it) && it->toInt() > m_cerrados.value(szOtro);
                QVERIFY2(!bLoTiene || bAvisado || despues.value(szOtro) != *it, Historia() + " -- alone: " + it.key().toUtf8());
            }
            QVERIFY2(!bEnEditor || it.key() == szEditado || aszJuntos.contains(szEditado), Historia() + " -- changed: " + it.key().toUtf8());
            if (bAvisado)
                m_separados.insert(bDeshacer ? *it : szAhora);
        }
    }

    // References to a renamed field must stay valid, whatever has been undone since.
    void MiraNombres()
    {
        QList<VCMapObjeto *> objetos;
        for (auto const &[eTipo, szID] : qAsConst(m_objetos))
            objetos.append(E::Objeto(eTipo, szID.toLatin1()));
        // If one of the objects is deleted, the others may rightly have references to it that lead
        // nowhere, so nothing is checked then.
        for (VCMapObjeto *pObjeto : objetos.contains(nullptr) ? QList<VCMapObjeto *>() : objetos) {
            VCMapErrorInfo errores(pObjeto->GetTipo(), pObjeto->GetIdentificador(), nullptr);
            QVERIFY2(!pObjeto->GetErrores(&errores), Historia() + " -- errors in " + Id(pObjeto).toUtf8());
        }
    }

private slots:
    void cadaEditorDeshaceLoSuyo_data() { AlAzar::Rondas(8); }
    void cadaEditorDeshaceLoSuyo()
    {
        QFETCH(quint32, semilla);
        m_azar.seed(semilla);
        // The same test object runs all seeds, so notes from the previous round would be wrong for
        // the new environment. m_nCambio just runs on, which keeps the comments distinct.
        m_gestos.clear();
        m_juntos.clear();
        m_separados.clear();
        m_comentarios.clear();
        m_cerrados.clear();
        m_objetos = {{T::Tabla, "LINEAS"}, {T::Tabla, "ARTICULOS"}, {T::Tabla, "CLIENTES"}, {T::Proceso, "CERRAR_ORDENES"},
                     {T::Formulario, "F_CLIENTE"}, {T::Dibujo, "COCHE"}};
        m_p = std::make_unique<E>();
        QVERIFY(m_p->AbreLocal());
        // The condition in this trigger names PRECIO in two tables. It gives the renaming of
        // fields something to break, which MiraNombres would notice.
        VCMapObjeto *pLinea = CrearTriggerTabla(E::Objeto(T::Tabla, "LINEAS"), EMITipoTrigger::AltaAnterior)->NewObjeto(T::Instruccion);
        SetComandoInstruccion(pLinea, EMIComandoInstruccion::If);
        SetParamInstruccion(pLinea, 1, "#ARTICULOS.PRECIO > #PRECIO");
        const Avisos avisos(QMessageBox::Yes);
        // The checks in Cambia, Deshace and MiraNombres return only from those methods, so the
        // loop itself has to stop after a failure.
        for (int n = AlAzar::Veces(120); n > 0 && !QTest::currentTestFailed(); n--) {
            VCMapObjeto *pUno = Uno();
            // Of 12 numbers, 0 opens an editor, 1 closes one, 2 to 6 make a change and 7 to 11
            // undo or redo. If 0 or 1 isn't possible, because the object is deleted or has no
            // view, a change is made instead.
            const int nGesto = Hasta(12);
            if (nGesto == 0 && pUno) {
                pUno = UnoCon(pUno);
                m_gestos << "open " + Id(pUno);
                m_p->Ventana().AbreObjeto(pUno);
            } else if (nGesto == 1 && pUno && m_p->Ventana().GetVista(pUno)) {
                m_gestos << "close " + Id(pUno);
                m_cerrados[pUno->GetFullID().GetTexto()] = m_nCambio;
                m_p->Ventana().CierraVistas([&](QWidget *pVista) { return pVista == m_p->Ventana().GetVista(pUno); });
            } else if (nGesto < 7) {
                Cambia();
            } else {
                Deshace();
            }
            if (!QTest::currentTestFailed())
                MiraNombres();
        }
        // Marks all boxes as unmodified, so that the random changes don't count as unsaved work
        // when the environment is closed.
        for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas())
            pCaja->SetUnModified();
        m_p.reset();
    }
};

ENTORNO_MAIN(tst_EntornoDeshacerAlAzar)
#include "tst_entorno_deshaceralazar.moc"
