/*
 * Runs the list of steps that the analysis of a formula has produced. Evalua handles every kind of
 * value on a stack of VCValorFormula; EvaluaNumeros is a quicker version for numbers only, which
 * gives up with false so that the caller can start again with Evalua. Operands come from the
 * stack, the literals, the record, or variables, and Carga fetches those that aren't on the stack.
 * Fields are read straight from the record through a cached place where possible, and through
 * GetCampo otherwise. Analyses can be shared by threads, so apart from that atomic cache they are
 * only read.
 */
#include "vccalculador.h"
#include "funcionesformula.h"
#include "model/vcmapobjeto.h"
#include "vcanalisisformula.h"
#include "vclectorregistro.h"

using Paso = VCPasoFormula;

namespace {

// Highest index that is accepted for global arrays: reading an element can enlarge the array up to its index.
constexpr int ElementoMaximo = 999999;

// The stack of an evaluation. Up to 16 values need no memory on the heap.
class Pila
{
public:
    // The memory is left raw, and each value is constructed by Pon. The height must be the
    // greatest that the formula needs, since Pon doesn't check it. As the memory never moves,
    // references to values stay valid while others are put on top.
    explicit Pila(int nAltura)
        : m_pBase(nAltura <= Breve ? reinterpret_cast<VCValorFormula *>(m_aBreve)
                                   : static_cast<VCValorFormula *>(::operator new(size_t(nAltura) * sizeof(VCValorFormula))))
        , m_pCima(m_pBase)
    {
    }
    ~Pila()
    {
        // Values are still on the stack at the end and when a step throws, so they must be
        // destroyed here.
        while (m_pCima > m_pBase)
            Quita();
        if (m_pBase != reinterpret_cast<VCValorFormula *>(m_aBreve))
            ::operator delete(m_pBase);
    }
    Pila(Pila const &) = delete;
    Pila &operator=(Pila const &) = delete;

    VCValorFormula &Pon() { return *new (m_pCima++) VCValorFormula(); }
    void Quita() { (--m_pCima)->~VCValorFormula(); }
    // With a negative n nothing happens. Evalua depends on this when it calls Quita(n - 1) after a
    // function without arguments.
    void Quita(int n)
    {
        while (n-- > 0)
            Quita();
    }
    VCValorFormula &Cima(int nDebajo = 0) { return m_pCima[-1 - nDebajo]; }

private:
    static constexpr int Breve = 16;
    alignas(VCValorFormula) char m_aBreve[Breve * sizeof(VCValorFormula)];
    // m_pBase must stay before m_pCima, which is initialised from it. m_pCima points to the first
    // free slot, not to the last value.
    VCValorFormula *m_pBase, *m_pCima;
};

// Makes a deep copy of a text. All threads share the literals, and changing their
// reference counts would slow down the other threads.
VCValorFormula Copia(VCValorFormula const &literal)
{
    if (literal.GetTipo() != VCDato::eTexto)
        return literal;
    QString sz;
    sz.reserve(literal.T().size() + 24);                 // usually a text is appended
    // Appending from a pointer copies the characters; assigning the QString would share its data
    // and its counter.
    return sz.append(literal.T().constData(), literal.T().size());
}

}

// Returns the serial number of the record's layout; 0 if all fields must be read with GetCampo().
quint32 VCCalculador::SerieDirecta() const
{
    return m_pRegistro && m_bCamposDelRegistro ? m_pRegistro->GetSerieFormato() : 0;
}

// Returns the place of a field in the calculator's record, and caches it for the next record. A negative result means
// that the field must be read with GetCampo().
int VCCalculador::PlazaDirecta(VCNombreFormula const &nombre, quint32 nSerie) const
{
    // One number holds both parts: the layout's serial number in the upper 32 bits and the place
    // plus 1 in the lower ones. Serial 7 and place 3 are stored as 7 and 4. Because both are read
    // and written together, a thread can't see the serial of one layout with the place of another,
    // and relaxed order is enough.
    const quint64 nLugar = nombre.nLugar.load(std::memory_order_relaxed);
    if (nSerie == quint32(nLugar >> 32) && nLugar)
        return int(quint32(nLugar)) - 1;
    if (!nSerie || nombre.id.IsEmpty())                  // a path has no identifier
        return -1;
    const int nCampo = m_pMapTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, nombre.id);
    // A place of -1 is stored as 0 in the lower half, so a field that this layout lacks is
    // remembered as well.
    nombre.nLugar.store(quint64(nSerie) << 32 | quint32(nCampo + 1), std::memory_order_relaxed);
    return nCampo;
}

// False leaves the decision to the caller, which must then use GetCampo(), the way that also
// reports unknown fields.
bool VCCalculador::CargaCampo(VCNombreFormula const &nombre, VCValorFormula &valor) const
{
    const int nCampo = PlazaDirecta(nombre, SerieDirecta());
    return nCampo >= 0 && m_pRegistro->LeeCampo(nCampo, valor);
}

// nSerie is passed in so that an evaluation asks for it only once. A missing variable isn't
// reported here: false leads to Evalua, whose Carga throws the error.
bool VCCalculador::CargaNumero(VCNombreFormula const &nombre, quint32 nSerie, VCDecimal &nValor)
{
    if (nombre.eClase == VCNombreFormula::Campo) {
        const int nCampo = PlazaDirecta(nombre, nSerie);
        return nCampo >= 0 && m_pRegistro->LeeNumero(nCampo, nValor);
    }
    VCDato const *pDato = BuscaVariable(nombre);
    if (!pDato || pDato->GetTipo() != VCDato::eNumero)
        return false;
    nValor = pDato->GetValor();
    return true;
}

template <typename T>
static bool Cumple(int nOperador, T const &a, T const &b)
{
    // Only the four comparisons are valid here; any other operator would be taken as Menor.
    switch (nOperador) {
    case Paso::Igual: return a == b;
    case Paso::Distinto: return a != b;
    case Paso::Mayor: return a > b;
    default: return a < b;
    }
}

// Compares a field with a literal, as most filters do. False: not compared, because the field can't be read directly as a
// value of the literal's type. The caller must use GetCampo().
inline bool VCCalculador::ComparaConLiteral(VCAnalisisFormula const &analisis, Paso const &paso, quint32 nSerie, bool &bCierto) const
{
    const int nCampo = PlazaDirecta(analisis.m_nombres[size_t(paso.nIndice)], nSerie);
    // nDato packs two numbers: the literal's index times 16 plus the operator. For example, 35 is
    // literal 2 with operator 3, so operator numbers must stay below 16.
    VCValorFormula const &literal = analisis.m_literales[paso.nDato / 16];
    if (nCampo < 0)
        return false;
    if (literal.GetTipo() == VCDato::eTexto) {
        int nOrden;
        if (!m_pRegistro->ComparaTexto(nCampo, literal.T(), nOrden))
            return false;
        // nOrden tells by its sign how the field compares with the literal, so every operator
        // becomes a comparison with 0.
        bCierto = Cumple(paso.nDato % 16, nOrden, 0);
    } else {
        // Any literal that isn't a text is read as a number, so the analysis must not use this
        // step for other types.
        VCDecimal nValor;
        if (!m_pRegistro->LeeNumero(nCampo, nValor))
            return false;
        bCierto = Cumple(paso.nDato % 16, nValor, literal.N());
    }
    return true;
}

VCValorFormula VCCalculador::Evalua(VCAnalisisFormula const &analisis)
{
    // No steps means an analysis that failed or a formula with nothing to calculate. Errors are
    // thrown as QString.
    if (analisis.m_pasos.empty()) {
        const QString szError = analisis.GetError();
        if (!szError.isEmpty())
            throw szError;
        return VCValorFormula();
    }
    Paso const *const pPasos = analisis.m_pasos.data();
    Paso const *p = pPasos;
    Pila pila(analisis.m_nAltura);
    // A jump sets p to one step before its target, because p++ follows: for target 9, p becomes 8.
    for (;; p++) {
        switch (p->ePaso) {
        case Paso::Suma:
        case Paso::Resta:
        case Paso::Producto:
        case Paso::Division:
        case Paso::Resto:
        case Paso::Igual:
        case Paso::Distinto:
        case Paso::Mayor:
        case Paso::Menor:
            // The left operand is always on the stack and is replaced by the result. The right one
            // is also there only if it had to be calculated; a literal is used in place, without a
            // copy, and other sources are loaded into a temporary value.
            if (p->eOrigen == Paso::Pila) {
                pila.Cima(1).Opera(p->ePaso, pila.Cima());
                pila.Quita();
            } else if (p->eOrigen == Paso::Literal) {
                pila.Cima().Opera(p->ePaso, analisis.m_literales[size_t(p->nIndice)]);
            } else {
                VCValorFormula derecha;
                Carga(analisis, *p, derecha);
                pila.Cima().Opera(p->ePaso, derecha);
            }
            break;
        case Paso::Carga: Carga(analisis, *p, pila.Pon()); break;
        case Paso::CampoConLiteral: {
            VCValorFormula &valor = pila.Pon();
            bool bCierto;
            if (ComparaConLiteral(analisis, *p, SerieDirecta(), bCierto)) {
                valor = bCierto;
            } else {
                // The direct comparison wasn't possible, so the field is loaded in full and the
                // operator and literal are unpacked from nDato here.
                Carga(analisis, *p, valor);
                valor.Opera(p->nDato % 16, analisis.m_literales[size_t(p->nDato / 16)]);
            }
            break;
        }
        case Paso::Niega:
            pila.Cima() = -pila.Cima().GetValor();
            pila.Cima().Ordena();
            break;
        case Paso::Condicion: pila.Cima() = pila.Cima().EsCierto(); break;
        case Paso::Salta: p = pPasos + p->nIndice - 1; break;
        case Paso::SaltaSiCero: {
            // Read before Quita, which destroys the value. The condition leaves the stack whether
            // the jump is made or not.
            const bool bCierto = pila.Cima().EsCierto();
            pila.Quita();
            if (!bCierto)
                p = pPasos + p->nIndice - 1;
            break;
        }
        case Paso::SaltaSiFalso:
        case Paso::SaltaSiCierto:
            // Leaves out the right operand when the left one settles the result. With SaltaSiFalso
            // and a left value of 0, false stays on the stack and the jump is made; otherwise the
            // left value is removed and the right operand takes its place.
            if (pila.Cima().EsCierto() == (p->ePaso == Paso::SaltaSiCierto)) {
                pila.Cima() = p->ePaso == Paso::SaltaSiCierto;
                p = pPasos + p->nIndice - 1;
            } else {
                pila.Quita();
            }
            break;
        case Paso::SaltaSiLleno:
            // The first value that isn't empty stays as the result; an empty one is removed so
            // that the alternative can be calculated.
            if (!pila.Cima().IsEmpty())
                p = pPasos + p->nIndice - 1;
            else
                pila.Quita();
            break;
        case Paso::SaltaSiNoEs:
            // The value stays on the stack in both cases, so that the next step of this kind can
            // test it again.
            if (pila.Cima().GetValor().toInt32() != p->nDato)
                p = pPasos + p->nIndice - 1;
            break;
        case Paso::SaltaSiNoCaso: {
            // The case's value is on top and the chosen value below it. Only the case's value is
            // removed, as further cases may need the other.
            const bool bIgual = pila.Cima(1).Igual(pila.Cima());
            pila.Quita();
            if (!bIgual)
                p = pPasos + p->nIndice - 1;
            break;
        }
        case Paso::SinCaso:
            // The mark in the chosen value's slot tells FinEleccion that no case fitted. The steps
            // at the target must still put a value on the stack.
            pila.Cima().Marca();
            p = pPasos + p->nIndice - 1;
            break;
        case Paso::FinEleccion:
            // With the mark, the value on top only supplies its type, and the result is the empty
            // value of that type. Otherwise it moves into the slot of the chosen value.
            if (pila.Cima(1).EsMarca())
                pila.Cima(1) = VCValorFormula::VacioDeTipo(pila.Cima().GetTipo());
            else
                pila.Cima(1) = std::move(pila.Cima());
            pila.Quita();
            break;
        case Paso::Funcion: {
            VCFuncionFormula const &funcion = FuncionFormula(p->nDato);
            const int n = p->nIndice;
            // The arguments lie next to each other with the first one deepest, so they serve as an
            // array. A function without arguments gets a new slot for its result.
            VCValorFormula *a = n ? &pila.Cima(n - 1) : &pila.Pon();
            for (int i = 0; i < n; i++)
                a[i].Convierte(funcion.Lee(i));
            // The result is written over a[0], so only the other n - 1 values have to go.
            funcion.pFila->pFuncion(a, n, *this);
            a->Ordena();
            pila.Quita(n - 1);
            break;
        }
        case Paso::FuncionCampo: {
            // nDato is the number of arguments times 256 plus the function's number: 2 * 256 + 17
            // = 529 is getName with two arguments.
            const int n = p->nDato / 256;
            VCValorFormula *a = n ? &pila.Cima(n - 1) : &pila.Pon();
            EvaluaFuncionCampo(analisis.m_nombres[size_t(p->nIndice)], p->nDato % 256, a, n);
            pila.Quita(n - 1);
            break;
        }
        case Paso::LlamaFuncion:
        case Paso::LlamaLibreria:
        case Paso::LlamaRemota: {
            const int n = p->nDato;
            VCValorFormula *a = n ? &pila.Cima(n - 1) : &pila.Pon();
            EvaluaLlamada(analisis.m_nombres[size_t(p->nIndice)], a, n);
            pila.Quita(n - 1);
            break;
        }
        case Paso::Elemento:
        case Paso::ElementoGlobal:
        case Paso::PonVariable:
        case Paso::MideArray:
        case Paso::ValorAntiguo: {
            VCNombreFormula const &nombre = analisis.m_nombres[size_t(p->nIndice)];
            // These two steps take nothing from the stack and need a new slot. The others find an
            // index or a value on top and replace it with the result.
            if (p->ePaso == Paso::MideArray || p->ePaso == Paso::ValorAntiguo)
                pila.Pon();
            EvaluaConNombre(nombre, p->ePaso, pila.Cima());
            break;
        }
        case Paso::Fin: return std::move(pila.Cima());
        }
    }
}

// Evaluates a formula of numbers without creating a VCValorFormula. False: a field or variable isn't a stored number, or
// the stack is too small, and the caller must use Evalua().
bool VCCalculador::EvaluaNumeros(VCAnalisisFormula const &analisis, VCDecimal &nResultado)
{
    constexpr int Altura = 16;
    if (analisis.m_nAltura > Altura)
        return false;
    alignas(VCDecimal) char aMemoria[Altura * sizeof(VCDecimal)];        // raw memory: most of it is never used
    // Unlike in Pila, pCima points to the last value, and one place before the memory when there
    // is none. Values are dropped without calling a destructor, so VCDecimal must not own
    // anything.
    VCDecimal *pCima = reinterpret_cast<VCDecimal *>(aMemoria) - 1;
    Paso const *const pPasos = analisis.m_pasos.data();
    const quint32 nSerie = SerieDirecta();
    VCDecimal nCargado;
    for (Paso const *p = pPasos;; p++) {
        VCDecimal const *pDerecha = &nCargado;
        // The operand is fetched before the step is known, so a step without operand must not have
        // a field or variable as its origin.
        switch (p->eOrigen) {
        case Paso::Pila: pDerecha = pCima; break;
        case Paso::Literal: pDerecha = &analisis.m_literales[size_t(p->nIndice)].N(); break;
        default:
            if (p->ePaso == Paso::CampoConLiteral) {
                bool bCierto;
                // Giving up halfway does no harm, because nResultado is written only at the end.
                if (!ComparaConLiteral(analisis, *p, nSerie, bCierto))
                    return false;
                new (++pCima) VCDecimal(int(bCierto));
                continue;
            }
            if (!CargaNumero(analisis.m_nombres[size_t(p->nIndice)], nSerie, nCargado))
                return false;
            break;
        }
        // Relies on the arithmetic and comparison steps being the first in the enumeration, up to
        // Menor.
        if (p->ePaso <= Paso::Menor) {
            // pDerecha still points to the slot that is given up here. Its value remains intact,
            // since the result goes into the slot below.
            if (p->eOrigen == Paso::Pila)
                pCima--;
            switch (p->ePaso) {
            case Paso::Suma: *pCima = (*pCima + *pDerecha).Ordenado(); break;
            case Paso::Resta: *pCima = (*pCima - *pDerecha).Ordenado(); break;
            case Paso::Producto: *pCima = (*pCima * *pDerecha).Ordenado(); break;
            case Paso::Division: *pCima = (*pCima / *pDerecha).Ordenado(); break;
            case Paso::Resto: *pCima = (*pCima % *pDerecha).Ordenado(); break;
            case Paso::Igual: *pCima = int(*pCima == *pDerecha); break;
            case Paso::Distinto: *pCima = int(*pCima != *pDerecha); break;
            case Paso::Mayor: *pCima = int(*pCima > *pDerecha); break;
            default: *pCima = int(*pCima < *pDerecha); break;
            }
            continue;
        }
        switch (p->ePaso) {
        // A new slot is raw memory and needs a construction; the other steps assign to a value
        // that exists.
        case Paso::Carga: new (++pCima) VCDecimal(*pDerecha); break;
        case Paso::Niega: *pCima = (-*pCima).Ordenado(); break;
        case Paso::Condicion: *pCima = int(!pCima->IsZero()); break;
        case Paso::SaltaSiFalso:
        case Paso::SaltaSiCierto:
            // Works like the same steps in Evalua: 5 with SaltaSiCierto isn't zero, so it becomes
            // 1 and the jump is made.
            if (pCima->IsZero() == (p->ePaso == Paso::SaltaSiFalso)) {
                *pCima = int(p->ePaso == Paso::SaltaSiCierto);
                p = pPasos + p->nIndice - 1;
            } else {
                pCima--;
            }
            break;
        // Any unknown step would end the calculation here, so the analysis must pass only formulas
        // made of the steps above.
        default:                                         // Fin
            nResultado = *pCima;
            return true;
        }
    }
}

void VCCalculador::Carga(VCAnalisisFormula const &analisis, VCPasoFormula const &paso, VCValorFormula &valor)
{
    if (paso.eOrigen == Paso::Literal) {
        valor = Copia(analisis.m_literales[size_t(paso.nIndice)]);
        return;
    }
    if (paso.eOrigen == Paso::Sistema) {
        // The pointer isn't checked, so the analysis must supply a valid number of a system
        // variable.
        valor = VCValorFormula(*GetVariableSistema(paso.nIndice));
        return;
    }
    VCNombreFormula const &nombre = analisis.m_nombres[size_t(paso.nIndice)];
    switch (paso.eOrigen) {
    case Paso::Campo:
        // First the quick way through the cached place, then the one by path, which also handles
        // example values and throws for unknown fields.
        if (!CargaCampo(nombre, valor))
            valor = VCValorFormula(GetCampo(nombre.szNombre));
        break;
    case Paso::CampoExtension: valor = VCValorFormula(GetCampo(nombre.id, nombre.szNombre)); break;
    case Paso::Variable: {
        VCDato const *pDato = BuscaVariable(nombre);
        if (!pDato)
            throwErrorVariableInexistente(nombre.szNombre);
        valor = VCValorFormula(*pDato);
        break;
    }
    case Paso::Global: valor = VCValorFormula(GetVariableGlobal(nombre.ref)); break;
    case Paso::Constante: valor = ExigeConstante(nombre)->GetNombre(); break;
    default: break;
    }
}

// Runs the steps that need the name of a variable or field.
void VCCalculador::EvaluaConNombre(VCNombreFormula const &nombre, int nPaso, VCValorFormula &valor)
{
    switch (nPaso) {
    case Paso::ElementoGlobal:
    case Paso::Elemento: {
        // valor is both the index and the result, so the index must be read before it is
        // overwritten.
        const int nElemento = valor.GetValor().toInt32();
        // A global array is checked only against the fixed limits, so index 1000000 throws. For
        // other arrays CargaElemento decides, and it has already filled valor when it returns
        // true.
        if (nPaso == Paso::ElementoGlobal ? nElemento >= 0 && nElemento <= ElementoMaximo : CargaElemento(nombre, nElemento, valor)) {
            if (nPaso == Paso::ElementoGlobal)
                valor = VCValorFormula(GetVariableGlobal(nombre.ref, nElemento));
            break;
        }
        throwErrorVariableInexistente(QStringLiteral("%1[%2]").arg(nombre.szNombre).arg(nElemento));
    }
    case Paso::PonVariable: {
        SetVariableLocal(nombre.id, valor.GetDato());
        // The variable is read back, so the result of an assignment is what the variable now
        // holds, or an empty value if it isn't found.
        VCDato const *pDato = GetVariableLocal(nombre.id);
        valor = pDato ? VCValorFormula(*pDato) : VCValorFormula();
        break;
    }
    case Paso::MideArray: valor = MideArray(nombre); break;
    case Paso::ValorAntiguo: valor = VCValorFormula(GetOldCampo(nombre.szNombre)); break;
    default: break;
    }
}
