// A developer ("ella") changes, undoes and saves at random, while a colleague ("luis") locks, changes and saves boxes that
// are free. She may only overwrite or delete his changes after they were loaded in her program. After a renaming, all
// references must lead to the renamed object.
#include "azar.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "entornoabierto.h"
#include "project/objetosproyecto.h"
#include "protocol/cargaskrtl.h"
#include <QRandomGenerator>
#include <thread>

using T = EMITipoMapObjeto;
using E = EntornoAbierto;

// Each turn belongs to him or to her, and Mira() then compares the boxes on the server's disk with
// what was there before. A comment of his may disappear from the disk only if m_vistas shows that
// her program had loaded it.
class tst_EntornoCompanero : public QObject
{
    Q_OBJECT
    std::unique_ptr<E> m_p;
    // The choices of both come from this one generator, so a seed repeats them in the same order.
    // One more draw anywhere shifts all that follow.
    QRandomGenerator m_azar;
    // The log of the gestures, which Historia() adds to the failure messages.
    QStringList m_gestos;
    QMap<QString, QStringList> m_guardado;                   // by box: his comments in the version on the server
    QSet<QString> m_vistas;                                  // his comments that were loaded in her program
    // True: she has discarded changes. Then other boxes may keep a part of a renaming, and
    // the search for errors reports it.
    bool m_bDescartado = false;
    // Shared by both and not reset between rounds, so a comment such as "luis7" or a name such as
    // "N8" doesn't occur twice and can be searched for by its exact text.
    int m_nMarca = 0;

    // The list must not be empty, as there would be no valid position to draw.
    template <typename Lista> auto Uno(Lista const &lista) { return lista.at(int(m_azar.bounded(int(lista.size())))); }
    QByteArray Historia() const { return m_gestos.mid(qMax(0, m_gestos.size() - 40)).join(" | ").toUtf8(); }

    // Reads the box from the server's disk into a new object, apart from the one in her program.
    // The result is null if the file can't be opened or loaded, so callers check it before they
    // rely on it.
    std::unique_ptr<VCMapCaja> Guardada(VCMapCaja const *pCaja) const
    {
        std::unique_ptr<VCMapCaja> pGuardada;
        if (pCaja->m_eTipoCaja == VCMapCaja::CajaDatos)
            pGuardada = std::make_unique<VCMapCajaDatos>();
        else
            pGuardada = std::make_unique<VCMapCajaAplicacion>();
        QFile fichero(m_p->m_servidor.GetSenda("solutions/Taller/" + pCaja->m_szID));
        const bool bAbierto = fichero.open(QIODevice::ReadOnly);
        VCFlujo flujo(fichero.readAll());
        return bAbierto && pGuardada->LoadBinary(flujo) ? std::move(pGuardada) : nullptr;
    }
    // Only the objects directly in the box, not the fields of a table. A box may lack some of
    // these types, so each pointer is checked.
    static QList<VCMapObjeto *> Objetos(VCMapCaja const *pCaja)
    {
        QList<VCMapObjeto *> objetos;
        for (const T eTipo : {T::Tabla, T::Formulario, T::Rejilla, T::Proceso, T::Menu, T::Dibujo}) {
            if (auto const *pSubcaja = pCaja->GetSubcaja(eTipo))
                objetos += pSubcaja->values();
        }
        return objetos;
    }
    static QStringList Marcas(VCMapCaja const *pCaja)
    {
        QStringList aszMarcas;
        for (VCMapObjeto const *pObjeto : Objetos(pCaja)) {
            if (pObjeto->GetComentarios().startsWith("luis"))
                aszMarcas << pObjeto->GetComentarios();
        }
        return aszMarcas;
    }

    // Includes the identifiers, so a comparison of two versions notices a lost renaming as well as
    // a lost comment.
    static QStringList Comentarios(VCMapCaja const *pCaja)
    {
        QStringList asz;
        for (VCMapObjeto const *pObjeto : Objetos(pCaja))
            asz << pObjeto->GetIdentificador().GetTexto() + "=" + pObjeto->GetComentarios();
        return asz;
    }
    static T NuevoEn(VCMapCaja const *pCaja) { return pCaja->m_eTipoCaja == VCMapCaja::CajaDatos ? T::Dibujo : T::Proceso; }
    // Only adds to the set: a comment that she has seen once may be overwritten later, even when
    // it is no longer in her program.
    void Ve()
    {
        for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
            for (QString const &szMarca : Marcas(pCaja))
                m_vistas.insert(szMarca);
        }
    }

    // He starts from the version on disk, not from hers, which may hold changes that she hasn't
    // saved. If the box isn't free, his turn ends without a change.
    void Companero()
    {
        VCMapCaja const *pCaja = Uno(GetEstibador()->GetAllCajas());
        const std::unique_ptr<VCMapCaja> pSuya = Guardada(pCaja);
        QVERIFY(pSuya);
        if (!m_p->OtroBloquea(pSuya.get()))
            return;
        pSuya->m_bBloqueada = true;
        const QString szMarca = "luis" + QString::number(++m_nMarca);
        VCMapObjeto *pObjeto = m_azar.bounded(3) ? Uno(Objetos(pSuya.get())) : pSuya->NewObjeto(NuevoEn(pSuya.get()));
        pObjeto->SetComentarios(szMarca);
        // The count is raised only while the image is written. If the box was loaded with 5, the
        // image says 6, but OtroBloquea() gets the object with 5 again, the version on which his
        // change is based.
        pSuya->m_nHistoria++;
        QByteArray baImagen;
        {
            VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
            pSuya->SaveBinary(flujo);
        }
        pSuya->m_nHistoria--;
        QVERIFY2(m_p->OtroBloquea(pSuya.get(), ComprimeKrtl(baImagen)), Historia());
        m_gestos << "LUIS " + pObjeto->GetFullID().GetTexto() + "=" + szMarca;
        // Read back from the disk, so that the list holds what was really stored. If he has just
        // replaced his own "luis3" with "luis9", "luis3" leaves the list here and Mira() won't
        // report it as lost.
        m_guardado[pCaja->m_szID] = Marcas(Guardada(pCaja).get());
        QVERIFY(m_guardado[pCaja->m_szID].contains(szMarca));
    }

    // Her change is announced before and after, as the object belongs to the open solution.
    // Companero() needs no notices for his separate copy.
    static void Comenta(VCMapObjeto *pObjeto, QString const &szTexto)
    {
        NotificaAntesModificar(nullptr, pObjeto, -1, VCMapObjeto::Comentarios);
        pObjeto->SetComentarios(szTexto);
        NotificaModificado(nullptr, pObjeto, -1, VCMapObjeto::Comentarios);
    }
    // An entry that is missing or disabled is skipped and not logged, so the history shows only
    // what was triggered.
    void Elige(char const *pszEntrada)
    {
        QAction *pEntrada = m_p->Entrada(pszEntrada);
        if (!pEntrada || !pEntrada->isEnabled())
            return;
        m_gestos << pszEntrada;
        pEntrada->trigger();
    }
    // Kills the server while she saves. Changes that it hasn't stored remain in her program, and the next save stores them.
    void MuereElServidor()
    {
        const int nMs = int(m_azar.bounded(60));
        m_gestos << QStringLiteral("server dies after %1 ms").arg(nMs);
        // The kill needs its own thread because the save keeps this one busy. The delay of 0 to 59
        // ms lets it fall before, during or after the save.
        std::thread asesino([nMs, nPid = m_p->m_servidor.GetPid()] {
            std::this_thread::sleep_for(std::chrono::milliseconds(nMs));
            ::kill(pid_t(nPid), SIGKILL);
        });
        Elige("Guardar todo");
        // A short save may end before the delay does. Without this wait, the new server could be
        // started while the old one was still alive.
        asesino.join();
        m_p->m_servidor.Mata();
        QVERIFY(m_p->m_servidor.Empieza());
        // Whatever the moment of the kill, each box must still be readable on the disk.
        for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas())
            QVERIFY2(Guardada(pCaja), Historia());
        // Taken before the second save, which clears the modified state. Boxes that the first save
        // managed to store are no longer modified and aren't in the list.
        QMap<QString, QStringList> suyo;
        for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
            if (pCaja->IsModified())
                suyo.insert(pCaja->m_szID, Comentarios(pCaja));
        }
        Elige("Guardar todo");
        for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
            if (suyo.contains(pCaja->m_szID))
                QVERIFY2(!pCaja->IsModified() && Comentarios(Guardada(pCaja).get()) == suyo.value(pCaja->m_szID), Historia());
        }
    }
    void Ella()
    {
        VCMapCaja *pCaja = Uno(GetEstibador()->GetAllCajas());
        VCMapObjeto *pObjeto = Uno(Objetos(pCaja));
        const QString szID = pObjeto->GetFullID().GetTexto();
        const int nGesto = int(m_azar.bounded(16));
        m_p->Ventana().SetCajaActual(pCaja);
        m_p->Ventana().MuestraDock(&m_p->Arbol());
        // Gestures 0 to 6 start with a lock, and the turn ends if it is refused. The lock may load
        // his latest comments, so Ve() must note them before she changes anything: if "luis7" came
        // in here and she replaced it at once, Mira() would later take it for lost.
        if (nGesto < 7) {
            m_gestos << "lock " + pCaja->m_szID;
            if (!m_p->Solucion().Bloquea(pCaja, false))
                return;
            Ve();
            pObjeto = Uno(Objetos(pCaja));                   // Bloquea() may have read the box again
        }
        const QByteArray baNuevo = "N" + QByteArray::number(++m_nMarca);
        switch (nGesto) {
        case 0: case 1:
            m_gestos << "comment " + pObjeto->GetFullID().GetTexto();
            Comenta(pObjeto, baNuevo);
            break;
        case 2: case 3:
            m_gestos << "rename " + pObjeto->GetFullID().GetTexto() + " " + baNuevo;
            CambiaIdentificador(nullptr, pObjeto, VCIdentificadorPrimario(baNuevo));
            break;
        case 4:
            // Renames a field, if the object drawn is a table that has any. Otherwise the turn
            // passes with nothing but the lock.
            if (VCMapObjeto::Subcaja const *pCampos = pObjeto->GetTipo() == T::Tabla ? pObjeto->GetSubcaja(T::Campo) : nullptr; pCampos && !pCampos->isEmpty()) {
                VCMapObjeto *pCampo = Uno(pCampos->values());
                m_gestos << "rename " + pObjeto->GetFullID().GetTexto() + "." + pCampo->GetIdentificador().GetTexto() + " " + baNuevo;
                CambiaIdentificador(nullptr, pCampo, VCIdentificadorPrimario(baNuevo));
            }
            break;
        case 5:
            m_gestos << "new in " + pCaja->m_szID;
            CreaObjetos(m_p->Ventana(), pCaja, [&] { return QList<VCMapObjeto *> {pCaja->NewObjeto(NuevoEn(pCaja))}; });
            break;
        case 6:
            m_gestos << "open " + pObjeto->GetFullID().GetTexto();
            m_p->Ventana().AbreObjeto(pObjeto);
            break;
        case 7: case 8: case 9: Elige("Deshacer"); break;
        case 10: Elige("Rehacer"); break;
        case 11:
            // Half of these saves go through the death of the server first.
            if (m_azar.bounded(2))
                MuereElServidor();
            Elige("Guardar todo");
            break;
        case 12: case 13: Elige("Guardar y proteger"); break;
        case 14:
            // Set even if the entry turns out to be disabled. From here on, the round no longer
            // searches for errors.
            m_bDescartado = true;
            Elige(m_azar.bounded(2) ? "Recargar" : "Descartar cambios");
            break;
        default: Elige("Cerrar pestaña");
        }
        m_p->Calma();
    }
    void Mira()
    {
        for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
            const std::unique_ptr<VCMapCaja> pGuardada = Guardada(pCaja);
            QVERIFY(pGuardada);
            // Stores the comments now on disk and takes out those of the check before. A box seen
            // for the first time gives an empty list, so nothing is expected of it.
            const QStringList aszAntes = std::exchange(m_guardado[pCaja->m_szID], Marcas(pGuardada.get()));
            for (QString const &szMarca : aszAntes)
                QVERIFY2(m_guardado[pCaja->m_szID].contains(szMarca) || m_vistas.contains(szMarca), Historia() + " -- lost: " + szMarca.toUtf8());
        }
        // Comes after the check, so that comments first noticed now can't excuse a loss that has
        // already happened.
        Ve();
    }

private slots:
    void loQueGuardaOtroNoSePierdeSinVerlo_data() { AlAzar::Rondas(2); }
    void loQueGuardaOtroNoSePierdeSinVerlo()
    {
        QFETCH(quint32, semilla);
        // The same test object runs all the rounds, so what the last one left must be cleared
        // before a new environment is opened.
        m_azar.seed(semilla);
        m_gestos.clear();
        m_guardado.clear();
        m_vistas.clear();
        m_bDescartado = false;
        m_p = std::make_unique<E>();
        QVERIFY(m_p->AbreEnServidor());
        QTimer responde;
        // A message box holds up the gesture that opened it, but timers still run in its event
        // loop. The order of the buttons matters: a box with both Discard and Ok gets Discard.
        // Other dialogs are left alone.
        connect(&responde, &QTimer::timeout, [] {
            auto *pAviso = qobject_cast<QMessageBox *>(QApplication::activeModalWidget());
            for (const auto eBoton : {QMessageBox::Discard, QMessageBox::Yes, QMessageBox::Ok}) {
                if (pAviso && pAviso->button(eBoton))
                    return pAviso->button(eBoton)->click();
            }
        });
        responde.start(10);
        // A failed check inside Companero(), Ella() or Mira() leaves only that function, so the
        // loop has to ask for itself whether to stop.
        for (int n = 0; n < AlAzar::Veces(80) && !QTest::currentTestFailed(); n++) {
            if (m_azar.bounded(4) == 0)
                Companero();
            else
                Ella();
            if (!QTest::currentTestFailed())
                Mira();
            // Searches after the turns 7, 15, 23 and so on.
            if (n % 8 == 7 && !m_bDescartado)
                QVERIFY2(E::GetErrores().isEmpty(), Historia() + " -- errors in " + E::GetErrores().join(' ').toUtf8());
        }
        // No box goes into the closing below with changes still pending.
        for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas())
            pCaja->SetUnModified();
        // Closed here because the next round builds its environment before the assignment would
        // release the old one, and two would be open at once.
        m_p.reset();
    }
};

ENTORNO_MAIN(tst_EntornoCompanero)
#include "tst_entorno_companero.moc"
