<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AvisoServidor</name>
    <message>
        <source>Sigue la versión anterior: %1</source>
        <translation>The old version goes on: %1</translation>
    </message>
    <message>
        <source>La versión nueva espera a que todos cierren la anterior: %1</source>
        <translation>The new version waits until all have closed the old one: %1</translation>
    </message>
    <message>
        <source>tabla %1, campo %2: no caben %3 de los valores guardados</source>
        <translation>table %1, field %2: too narrow for %3 of its stored values</translation>
    </message>
    <message>
        <source>tabla %1, índice único %2 de %3: la clave de %4 de sus fichas la tiene ya otra</source>
        <translation>table %1, unique index %2 of %3: another record has the key of %4 of its records</translation>
    </message>
    <message>
        <source>tabla %1, campo %2: más corto que la clave de %3. Guarde de nuevo %4</source>
        <translation>table %1, field %2: shorter than the key of %3. Save %4 again</translation>
    </message>
    <message>
        <source>%1 no se puede cargar</source>
        <translation>%1 doesn&apos;t load</translation>
    </message>
    <message>
        <source>%1 hereda ahora %2: despliegue su solución</source>
        <translation>%1 inherits %2 now: deploy its solution</translation>
    </message>
    <message>
        <source>Esto no le llega a nadie: no hay un usuario %1, ni un grupo con miembros</source>
        <translation>Nobody gets this: there is no user %1, nor a group with members</translation>
    </message>
</context>
<context>
    <name>EsNombrePathValido</name>
    <message>
        <source>El nombre no puede estar vacío</source>
        <translation>The name can&apos;t be empty</translation>
    </message>
    <message>
        <source>El nombre no puede contener los caracteres .,-,&apos; &apos; al principio ni .,&apos; &apos; al final</source>
        <translation>The name can&apos;t begin with .,-,&apos; &apos; nor end with .,&apos; &apos;</translation>
    </message>
    <message>
        <source>El nombre no puede contener caracteres especiales (&lt;&gt;:&quot;/\|?]*)</source>
        <translation>The name can&apos;t have special characters (&lt;&gt;:&quot;/\|?]*)</translation>
    </message>
    <message>
        <source>El nombre no puede contener acentos</source>
        <translation>The name can&apos;t have accents</translation>
    </message>
    <message>
        <source>El nombre esta reservado(CON,PRN,AUX,CLOCK,NUL,COM[1-9],LPT[1-9]))</source>
        <translation>The name is reserved (CON,PRN,AUX,CLOCK,NUL,COM[1-9],LPT[1-9])</translation>
    </message>
</context>
<context>
    <name>MapActionComandos</name>
    <message>
        <source>Disparar objetos</source>
        <translation>Trigger objects</translation>
    </message>
    <message>
        <source>Ficha: Formulario de alta</source>
        <translation>Record: New record form</translation>
    </message>
    <message>
        <source>Ficha: Formulario de modificación</source>
        <translation>Record: Edit form</translation>
    </message>
    <message>
        <source>Ficha: Formulario de baja</source>
        <translation>Record: Deletion form</translation>
    </message>
    <message>
        <source>Ficha: Fundir ficha</source>
        <translation>Record: Merge record</translation>
    </message>
    <message>
        <source>Ficha: Alta de maestro</source>
        <translation>Record: New master</translation>
    </message>
    <message>
        <source>Ficha: Edición de maestro</source>
        <translation>Record: Edit master</translation>
    </message>
    <message>
        <source>Ficha: Localizar maestro</source>
        <translation>Record: Find master</translation>
    </message>
    <message>
        <source>Lista: Filtrar</source>
        <translation>List: Filter</translation>
    </message>
    <message>
        <source>Lista: Rebuscar</source>
        <translation>List: Search again</translation>
    </message>
    <message>
        <source>Lista: Modificar campo</source>
        <translation>List: Change field</translation>
    </message>
    <message>
        <source>Lista: Modificar campo condicionado</source>
        <translation>List: Change field if</translation>
    </message>
    <message>
        <source>Lista: Multipartir</source>
        <translation>List: Split into several</translation>
    </message>
    <message>
        <source>Lista: Partir</source>
        <translation>List: Split</translation>
    </message>
    <message>
        <source>Lista: Reordenar</source>
        <translation>List: Sort</translation>
    </message>
    <message>
        <source>Lista: Invertir</source>
        <translation>List: Reverse</translation>
    </message>
    <message>
        <source>Lista: Generar lista con seleccionados</source>
        <translation>List: New list from the selected ones</translation>
    </message>
    <message>
        <source>Lista: Quitar de la lista el seleccionado</source>
        <translation>List: Take the selected one off the list</translation>
    </message>
    <message>
        <source>Lista: Campos duplicados</source>
        <translation>List: Duplicate fields</translation>
    </message>
    <message>
        <source>Lista: Combinar</source>
        <translation>List: Combine</translation>
    </message>
    <message>
        <source>Navegante: Navegar a plurales de uno</source>
        <translation>Navigator: Details of one</translation>
    </message>
    <message>
        <source>Navegante: Navegar a plurales de todos</source>
        <translation>Navigator: Details of all</translation>
    </message>
    <message>
        <source>Navegante: Navegar a maestros</source>
        <translation>Navigator: Masters</translation>
    </message>
    <message>
        <source>Archivo: Multitarea (Procesos, colas y servicios)</source>
        <translation>File: Multitasking (processes, queues and services)</translation>
    </message>
    <message>
        <source>Archivo: Salir</source>
        <translation>File: Exit</translation>
    </message>
    <message>
        <source>Editar: Cortar</source>
        <translation>Edit: Cut</translation>
    </message>
    <message>
        <source>Editar: Copiar</source>
        <translation>Edit: Copy</translation>
    </message>
    <message>
        <source>Editar: Pegar</source>
        <translation>Edit: Paste</translation>
    </message>
    <message>
        <source>Ventana: Cerrar</source>
        <translation>Window: Close</translation>
    </message>
    <message>
        <source>Ventana: Cerrar todas</source>
        <translation>Window: Close all</translation>
    </message>
    <message>
        <source>Ventana: Cascada</source>
        <translation>Window: Cascade</translation>
    </message>
    <message>
        <source>Ventana: Mosaico</source>
        <translation>Window: Tile</translation>
    </message>
    <message>
        <source>Ventana: Panel anterior</source>
        <translation>Window: Previous panel</translation>
    </message>
    <message>
        <source>Ventana: Panel siguiente</source>
        <translation>Window: Next panel</translation>
    </message>
    <message>
        <source>Ver: Pantalla completa</source>
        <translation>View: Full screen</translation>
    </message>
    <message>
        <source>Ayuda: Ayuda</source>
        <translation>Help: Help</translation>
    </message>
    <message>
        <source>Ayuda: Acerca de...</source>
        <translation>Help: About...</translation>
    </message>
    <message>
        <source>Disparar señal</source>
        <translation>Send a signal</translation>
    </message>
    <message>
        <source>Archivo: Caché de fichas</source>
        <translation>File: Record cache</translation>
    </message>
    <message>
        <source>Página web</source>
        <translation>Web page</translation>
    </message>
    <message>
        <source>Ejecutar proceso 2º Plano</source>
        <translation>Run a process in the background</translation>
    </message>
    <message>
        <source>Lista: generar vista con otro visor</source>
        <translation>List: open in another kind of view</translation>
    </message>
    <message>
        <source>Archivo: Modificar contraseña del usuario</source>
        <translation>File: Change the user&apos;s password</translation>
    </message>
    <message>
        <source>Archivo: Configurar impresoras lógicas</source>
        <translation>File: Set up the logical printers</translation>
    </message>
    <message>
        <source>Página web con inspector (Obsoleto)</source>
        <translation>Web page with inspector (obsolete)</translation>
    </message>
    <message>
        <source>Mensajes y alertas</source>
        <translation>Messages and alerts</translation>
    </message>
</context>
<context>
    <name>MapActualizacionModos</name>
    <message>
        <source>Acumular</source>
        <translation>Accumulate</translation>
    </message>
    <message>
        <source>Valor absoluto</source>
        <translation>Absolute value</translation>
    </message>
</context>
<context>
    <name>MapAgrupamientoInformeOrdenes</name>
    <message>
        <source>Ascendente</source>
        <translation>Ascending</translation>
    </message>
    <message>
        <source>Descendente</source>
        <translation>Descending</translation>
    </message>
</context>
<context>
    <name>MapAuxModelModosSincro</name>
    <message>
        <source>Manual</source>
        <translation>Manual</translation>
    </message>
    <message>
        <source>Al inicio</source>
        <translation>At the start</translation>
    </message>
    <message>
        <source>Al cambiar el seleccionado del modelo principal</source>
        <translation>When the selection of the main model changes</translation>
    </message>
    <message>
        <source>LISTA: Un modelo por cada ítem del modelo principal</source>
        <translation>LIST: A model for each item of the main model</translation>
    </message>
</context>
<context>
    <name>MapBlocFormulariosCambiosEnFicha</name>
    <message>
        <source>Pregunta</source>
        <translation>Ask</translation>
    </message>
    <message>
        <source>Acepta</source>
        <translation>Accept</translation>
    </message>
    <message>
        <source>Cancela</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>MapCalculoInformeModos</name>
    <message>
        <source>Acumulado</source>
        <translation>Accumulated</translation>
    </message>
    <message>
        <source>Absoluto</source>
        <translation>Absolute</translation>
    </message>
</context>
<context>
    <name>MapCampoDireccionesHermano</name>
    <message>
        <source>Anterior</source>
        <translation>Previous</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
</context>
<context>
    <name>MapCampoModosBuscar</name>
    <message>
        <source>Igual</source>
        <translation>Equal</translation>
    </message>
    <message>
        <source>Igual o mayor</source>
        <translation>Equal or greater</translation>
    </message>
    <message>
        <source>Igual o menor</source>
        <translation>Equal or less</translation>
    </message>
    <message>
        <source>Mayor</source>
        <translation>Greater</translation>
    </message>
    <message>
        <source>Menor</source>
        <translation>Less</translation>
    </message>
    <message>
        <source>Primero</source>
        <translation>First</translation>
    </message>
    <message>
        <source>Ultimo</source>
        <translation>Last</translation>
    </message>
</context>
<context>
    <name>MapCampoModosGenerarClave</name>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Siguiente al último</source>
        <translation>After the last</translation>
    </message>
    <message>
        <source>Contador en variable</source>
        <translation>Counter in a variable</translation>
    </message>
</context>
<context>
    <name>MapCampoTipos</name>
    <message>
        <source>Alfa 256</source>
        <translation>Alfa 256</translation>
    </message>
    <message>
        <source>Alfa 128</source>
        <translation>Alfa 128</translation>
    </message>
    <message>
        <source>Alfa 64</source>
        <translation>Alfa 64</translation>
    </message>
    <message>
        <source>Alfa 40</source>
        <translation>Alfa 40</translation>
    </message>
    <message>
        <source>Alfa Latin1</source>
        <translation>Alfa Latin1</translation>
    </message>
    <message>
        <source>Alfa UTF-16</source>
        <translation>Alfa UTF-16</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>Numeric</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>Time</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>Date and time</translation>
    </message>
    <message>
        <source>Booleano</source>
        <translation>Boolean</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>Object</translation>
    </message>
    <message>
        <source>Fórmula numérica</source>
        <translation>Numeric formula</translation>
    </message>
    <message>
        <source>Fórmula alfabética</source>
        <translation>Text formula</translation>
    </message>
    <message>
        <source>Fórmula fecha</source>
        <translation>Date formula</translation>
    </message>
    <message>
        <source>Fórmula tiempo</source>
        <translation>Date and time formula</translation>
    </message>
    <message>
        <source>Fórmula plural</source>
        <translation>Detail formula</translation>
    </message>
    <message>
        <source>Fórmula dinámica</source>
        <translation>Dynamic formula</translation>
    </message>
    <message>
        <source>Puntero virtual</source>
        <translation>Virtual pointer</translation>
    </message>
</context>
<context>
    <name>MapCampoTiposObjeto</name>
    <message>
        <source>Dibujo</source>
        <translation>Picture</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Texto enriquecido</source>
        <translation>Rich text</translation>
    </message>
    <message>
        <source>Binario</source>
        <translation>Binary</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>Formula</translation>
    </message>
</context>
<context>
    <name>MapCampoTiposPuntero</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Maestro</source>
        <translation>Master</translation>
    </message>
    <message>
        <source>Estática</source>
        <translation>Static</translation>
    </message>
    <message>
        <source>Indirecto real</source>
        <translation>Real indirect</translation>
    </message>
    <message>
        <source>Indirecto virtual</source>
        <translation>Virtual indirect</translation>
    </message>
    <message>
        <source>Singular de plural por posición</source>
        <translation>One of the details by position</translation>
    </message>
    <message>
        <source>Singular de plural por índice</source>
        <translation>One of the details by index</translation>
    </message>
    <message>
        <source>Hermano contiguo</source>
        <translation>Adjacent sibling</translation>
    </message>
    <message>
        <source>Maestro extensión</source>
        <translation>Extension master</translation>
    </message>
</context>
<context>
    <name>MapCasilleroBarrasScroll</name>
    <message>
        <source>Vertical</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
</context>
<context>
    <name>MapCasilleroComandos</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Editar sobre el casillero</source>
        <translation>Edit in the card view</translation>
    </message>
    <message>
        <source>Ejecutar proceso</source>
        <translation>Run a process</translation>
    </message>
    <message>
        <source>Abrir formulario de modificación</source>
        <translation>Open the edit form</translation>
    </message>
</context>
<context>
    <name>MapChartAnimaciones</name>
    <message>
        <source>Ninguna</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Rejilla</source>
        <translation>Grid</translation>
    </message>
    <message>
        <source>Series</source>
        <translation>Series</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>All</translation>
    </message>
</context>
<context>
    <name>MapChartModosLeyenda</name>
    <message>
        <source>Oculta</source>
        <translation>Hidden</translation>
    </message>
    <message>
        <source>Visible</source>
        <translation>Visible</translation>
    </message>
    <message>
        <source>Interactiva</source>
        <translation>Interactive</translation>
    </message>
</context>
<context>
    <name>MapChartOrdenarPor</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Categorías</source>
        <translation>Categories</translation>
    </message>
    <message>
        <source>Valores</source>
        <translation>Values</translation>
    </message>
</context>
<context>
    <name>MapChartOrdenes</name>
    <message>
        <source>Ascendente</source>
        <translation>Ascending</translation>
    </message>
    <message>
        <source>Descendente</source>
        <translation>Descending</translation>
    </message>
</context>
<context>
    <name>MapChartPosicionesLeyenda</name>
    <message>
        <source>Arriba</source>
        <translation>Top</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>Bottom</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
</context>
<context>
    <name>MapChartTemas</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Claro</source>
        <translation>Light</translation>
    </message>
    <message>
        <source>Azul celúreo</source>
        <translation>Cerulean blue</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>Dark</translation>
    </message>
    <message>
        <source>Marrón arena</source>
        <translation>Sand brown</translation>
    </message>
    <message>
        <source>Azul NCS</source>
        <translation>NCS blue</translation>
    </message>
    <message>
        <source>Alto contraste</source>
        <translation>High contrast</translation>
    </message>
    <message>
        <source>Azul hielo</source>
        <translation>Ice blue</translation>
    </message>
    <message>
        <source>Verde</source>
        <translation>Green</translation>
    </message>
</context>
<context>
    <name>MapColaPrioridades</name>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Baja</source>
        <translation>Low</translation>
    </message>
    <message>
        <source>Muy baja</source>
        <translation>Very low</translation>
    </message>
    <message>
        <source>Ninguna</source>
        <translation>None</translation>
    </message>
</context>
<context>
    <name>MapColumnaTiposAncho</name>
    <message>
        <source>Interactivo</source>
        <translation>Interactive</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixed</translation>
    </message>
    <message>
        <source>Máximo disponible</source>
        <translation>Maximum available</translation>
    </message>
    <message>
        <source>Adaptado al contenido</source>
        <translation>Fitted to the contents</translation>
    </message>
</context>
<context>
    <name>MapColumnaTiposContenidoPie</name>
    <message>
        <source>Sin Contenido</source>
        <translation>No contents</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Suma acumulada de toda la columna</source>
        <translation>Running total of the whole column</translation>
    </message>
    <message>
        <source>Fórmula absoluta numérica</source>
        <translation>Absolute numeric formula</translation>
    </message>
    <message>
        <source>Fórmula acumulable</source>
        <translation>Formula that adds up</translation>
    </message>
    <message>
        <source>Fórmula acumulable en 3er plano</source>
        <translation>Formula that adds up on the server</translation>
    </message>
</context>
<context>
    <name>MapColumnaTiposEditor</name>
    <message>
        <source>Por defecto</source>
        <translation>Default</translation>
    </message>
    <message>
        <source>Edición alfabética</source>
        <translation>Text edit</translation>
    </message>
    <message>
        <source>TextEditBrowser</source>
        <translation>TextEditBrowser</translation>
    </message>
    <message>
        <source>Edición numérica</source>
        <translation>Number edit</translation>
    </message>
    <message>
        <source>BoundFieldEdit</source>
        <translation>BoundFieldEdit</translation>
    </message>
    <message>
        <source>Edición Fecha/Hora</source>
        <translation>Date/time edit</translation>
    </message>
    <message>
        <source>Edición Fecha</source>
        <translation>Date edit</translation>
    </message>
    <message>
        <source>Edición Hora</source>
        <translation>Time edit</translation>
    </message>
    <message>
        <source>ComboBox</source>
        <translation>ComboBox</translation>
    </message>
    <message>
        <source>ImageEdit</source>
        <translation>ImageEdit</translation>
    </message>
    <message>
        <source>Edición fórmula</source>
        <translation>Formula edit</translation>
    </message>
    <message>
        <source>Edición senda de fichero</source>
        <translation>File path edit</translation>
    </message>
    <message>
        <source>Edición senda de directorio</source>
        <translation>Folder path edit</translation>
    </message>
    <message>
        <source>Data Catcher Edit</source>
        <translation>Data Catcher Edit</translation>
    </message>
</context>
<context>
    <name>MapColumnaTiposMenuEdicionCuerpo</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Botón izquierda</source>
        <translation>Button on the left</translation>
    </message>
    <message>
        <source>Botón derecha</source>
        <translation>Button on the right</translation>
    </message>
    <message>
        <source>Botón oculto</source>
        <translation>Hidden button</translation>
    </message>
</context>
<context>
    <name>MapComponenteBusquedaGruposIndices</name>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Complejo</source>
        <translation>Complex</translation>
    </message>
</context>
<context>
    <name>MapComponenteBusquedaMezclas</name>
    <message>
        <source>Cruzar</source>
        <translation>Intersect</translation>
    </message>
    <message>
        <source>Añadir</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
</context>
<context>
    <name>MapComponenteBusquedaModos</name>
    <message>
        <source>Todo el fichero</source>
        <translation>The whole file</translation>
    </message>
    <message>
        <source>Parte izquierda clave</source>
        <translation>Left part of the key</translation>
    </message>
    <message>
        <source>Entre límites</source>
        <translation>Between limits</translation>
    </message>
</context>
<context>
    <name>MapControlBarrasHerramientas</name>
    <message>
        <source>Ninguna</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Iconos</source>
        <translation>Icons</translation>
    </message>
    <message>
        <source>Texto e iconos</source>
        <translation>Texts and icons</translation>
    </message>
</context>
<context>
    <name>MapControlBarrasScroll</name>
    <message>
        <source>Automático</source>
        <translation>Automatic</translation>
    </message>
    <message>
        <source>Nunca</source>
        <translation>Never</translation>
    </message>
    <message>
        <source>Siempre</source>
        <translation>Always</translation>
    </message>
</context>
<context>
    <name>MapControlBordes</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Caja a nivel</source>
        <translation>Flat box</translation>
    </message>
    <message>
        <source>Caja hundido</source>
        <translation>Sunken box</translation>
    </message>
    <message>
        <source>Caja elevado</source>
        <translation>Raised box</translation>
    </message>
    <message>
        <source>Panel a nivel</source>
        <translation>Flat panel</translation>
    </message>
    <message>
        <source>Panel hundido</source>
        <translation>Sunken panel</translation>
    </message>
    <message>
        <source>Panel elevado</source>
        <translation>Raised panel</translation>
    </message>
    <message>
        <source>Con estilo a nivel</source>
        <translation>Flat, in the style</translation>
    </message>
    <message>
        <source>Con estilo hundido</source>
        <translation>Sunken, in the style</translation>
    </message>
    <message>
        <source>Con estilo elevado</source>
        <translation>Raised, in the style</translation>
    </message>
</context>
<context>
    <name>MapControlComandos</name>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Alta de maestro</source>
        <translation>New master</translation>
    </message>
    <message>
        <source>Edición de maestro</source>
        <translation>Edit master</translation>
    </message>
    <message>
        <source>Localizar maestro</source>
        <translation>Find master</translation>
    </message>
    <message>
        <source>Acción</source>
        <translation>Action</translation>
    </message>
    <message>
        <source>Menú</source>
        <translation>Menu</translation>
    </message>
    <message>
        <source>Ejecutar proceso</source>
        <translation>Run a process</translation>
    </message>
    <message>
        <source>Ejecutar manejador de evento</source>
        <translation>Run an event handler</translation>
    </message>
    <message>
        <source>Moverse a hermano</source>
        <translation>Go to a sibling</translation>
    </message>
    <message>
        <source>Mostrar subformulario modal</source>
        <translation>Show a modal subform</translation>
    </message>
    <message>
        <source>Mostrar subformulario popup</source>
        <translation>Show a popup subform</translation>
    </message>
    <message>
        <source>Aceptar controlado</source>
        <translation>Accept, controlled</translation>
    </message>
    <message>
        <source>Cancelar controlado</source>
        <translation>Cancel, controlled</translation>
    </message>
    <message>
        <source>Eliminar controlado</source>
        <translation>Delete, controlled</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>Undo</translation>
    </message>
    <message>
        <source>Deshacer controlado</source>
        <translation>Undo, controlled</translation>
    </message>
    <message>
        <source>Mover foco al control siguiente</source>
        <translation>Move the focus to the next control</translation>
    </message>
    <message>
        <source>Mover foco al control anterior</source>
        <translation>Move the focus to the previous control</translation>
    </message>
    <message>
        <source>Aceptar sin cerrar</source>
        <translation>Accept without closing</translation>
    </message>
    <message>
        <source>Alta de ficha en tabla de extensión</source>
        <translation>New record in an extension table</translation>
    </message>
    <message>
        <source>Alta controlada de ficha en tabla de extensión</source>
        <translation>New record in an extension table, controlled</translation>
    </message>
</context>
<context>
    <name>MapControlInformeTipos</name>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Texto enriquecido</source>
        <translation>Rich text</translation>
    </message>
    <message>
        <source>Dibujo estático</source>
        <translation>Static picture</translation>
    </message>
    <message>
        <source>Campo objeto dibujo</source>
        <translation>Picture field</translation>
    </message>
    <message>
        <source>Figura</source>
        <translation>Shape</translation>
    </message>
    <message>
        <source>SubInforme</source>
        <translation>Subreport</translation>
    </message>
    <message>
        <source>Código de barras</source>
        <translation>Barcode</translation>
    </message>
    <message>
        <source>Secuencia de escape</source>
        <translation>Escape sequence</translation>
    </message>
</context>
<context>
    <name>MapControlInformeTiposBarCode</name>
    <message>
        <source>Ean13</source>
        <translation>Ean13</translation>
    </message>
    <message>
        <source>Ean8</source>
        <translation>Ean8</translation>
    </message>
    <message>
        <source>UPC</source>
        <translation>UPC</translation>
    </message>
    <message>
        <source>Code39</source>
        <translation>Code39</translation>
    </message>
    <message>
        <source>Code39ext</source>
        <translation>Code39ext</translation>
    </message>
    <message>
        <source>Interleaved25</source>
        <translation>Interleaved25</translation>
    </message>
    <message>
        <source>Codabar</source>
        <translation>Codabar</translation>
    </message>
    <message>
        <source>Code128</source>
        <translation>Code128</translation>
    </message>
    <message>
        <source>Code11</source>
        <translation>Code11</translation>
    </message>
</context>
<context>
    <name>MapControlInformeTiposDeFigura</name>
    <message>
        <source>Línea horizontal</source>
        <translation>Horizontal line</translation>
    </message>
    <message>
        <source>Línea vertical</source>
        <translation>Vertical line</translation>
    </message>
    <message>
        <source>Rectángulo</source>
        <translation>Rectangle</translation>
    </message>
    <message>
        <source>Rectángulo redondeado</source>
        <translation>Rounded rectangle</translation>
    </message>
    <message>
        <source>Elipse</source>
        <translation>Ellipse</translation>
    </message>
</context>
<context>
    <name>MapControlIniciosSemana</name>
    <message>
        <source>Inicio semana Lunes</source>
        <translation>Weeks start on Monday</translation>
    </message>
    <message>
        <source>Inicio semana Domingo</source>
        <translation>Weeks start on Sunday</translation>
    </message>
</context>
<context>
    <name>MapControlModosCarga</name>
    <message>
        <source>Al inicializar</source>
        <translation>When it is initialized</translation>
    </message>
    <message>
        <source>Al mostrar la primera vez</source>
        <translation>When it is first shown</translation>
    </message>
    <message>
        <source>Siempre que se muestra</source>
        <translation>Whenever it is shown</translation>
    </message>
</context>
<context>
    <name>MapControlOpcionesEditFecha</name>
    <message>
        <source>Sin calendario</source>
        <translation>Without calendar</translation>
    </message>
    <message>
        <source>Con calendario</source>
        <translation>With calendar</translation>
    </message>
</context>
<context>
    <name>MapControlOpcionesSplitter</name>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>Vertical</translation>
    </message>
</context>
<context>
    <name>MapControlOpcionesVisorHtml</name>
    <message>
        <source>Contenido=Url</source>
        <translation>Contents=URL</translation>
    </message>
    <message>
        <source>Contenido=Texto Html</source>
        <translation>Contents=HTML text</translation>
    </message>
</context>
<context>
    <name>MapControlPosicionesTabs</name>
    <message>
        <source>Arriba</source>
        <translation>Top</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>Bottom</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
</context>
<context>
    <name>MapControlTipos</name>
    <message>
        <source>Dibujo</source>
        <translation>Picture</translation>
    </message>
    <message>
        <source>Caja de grupo</source>
        <translation>Group box</translation>
    </message>
    <message>
        <source>Texto estático</source>
        <translation>Static text</translation>
    </message>
    <message>
        <source>Nombre de campo</source>
        <translation>Field name</translation>
    </message>
    <message>
        <source>Edición alfabética</source>
        <translation>Text edit</translation>
    </message>
    <message>
        <source>Botón</source>
        <translation>Button</translation>
    </message>
    <message>
        <source>Botón de radio</source>
        <translation>Radio button</translation>
    </message>
    <message>
        <source>Botón de check</source>
        <translation>Check box</translation>
    </message>
    <message>
        <source>Edición numérica</source>
        <translation>Number edit</translation>
    </message>
    <message>
        <source>Calendario</source>
        <translation>Calendar</translation>
    </message>
    <message>
        <source>Barra de progreso</source>
        <translation>Progress bar</translation>
    </message>
    <message>
        <source>Deslizador</source>
        <translation>Slider</translation>
    </message>
    <message>
        <source>Dial</source>
        <translation>Dial</translation>
    </message>
    <message>
        <source>Separador de formularios</source>
        <translation>Form tabs</translation>
    </message>
    <message>
        <source>ComboBox</source>
        <translation>ComboBox</translation>
    </message>
    <message>
        <source>ListBox</source>
        <translation>List box</translation>
    </message>
    <message>
        <source>Vista de datos</source>
        <translation>Data view</translation>
    </message>
    <message>
        <source>Caja de formularios</source>
        <translation>Form toolbox</translation>
    </message>
    <message>
        <source>Caja de texto</source>
        <translation>Text box</translation>
    </message>
    <message>
        <source>Pelicula</source>
        <translation>Movie</translation>
    </message>
    <message>
        <source>Visor HTML</source>
        <translation>HTML viewer</translation>
    </message>
    <message>
        <source>Objeto dibujo</source>
        <translation>Picture object</translation>
    </message>
    <message>
        <source>Layout</source>
        <translation>Layout</translation>
    </message>
    <message>
        <source>Espaciador</source>
        <translation>Spacer</translation>
    </message>
    <message>
        <source>Edición Fecha/Hora</source>
        <translation>Date/time edit</translation>
    </message>
    <message>
        <source>Edición Fecha</source>
        <translation>Date edit</translation>
    </message>
    <message>
        <source>Edición Hora</source>
        <translation>Time edit</translation>
    </message>
    <message>
        <source>Caja de texto enriquecido</source>
        <translation>Rich text box</translation>
    </message>
    <message>
        <source>Pila de formularios</source>
        <translation>Form stack</translation>
    </message>
    <message>
        <source>Reloj</source>
        <translation>Clock</translation>
    </message>
    <message>
        <source>Manómetro</source>
        <translation>Gauge</translation>
    </message>
    <message>
        <source>Termómetro</source>
        <translation>Thermometer</translation>
    </message>
    <message>
        <source>Rueda</source>
        <translation>Wheel</translation>
    </message>
    <message>
        <source>Imagen Svg</source>
        <translation>SVG image</translation>
    </message>
    <message>
        <source>Botón Svg</source>
        <translation>SVG button</translation>
    </message>
    <message>
        <source>Interruptor Svg</source>
        <translation>SVG toggle</translation>
    </message>
    <message>
        <source>Switch Svg</source>
        <translation>SVG switch</translation>
    </message>
    <message>
        <source>Reloj indicador Svg</source>
        <translation>SVG dial gauge</translation>
    </message>
    <message>
        <source>Menú arbolado</source>
        <translation>Tree menu</translation>
    </message>
    <message>
        <source>Edición fórmula</source>
        <translation>Formula edit</translation>
    </message>
    <message>
        <source>Edición senda de fichero</source>
        <translation>File path edit</translation>
    </message>
    <message>
        <source>Edición senda de directorio</source>
        <translation>Folder path edit</translation>
    </message>
    <message>
        <source>Splitter</source>
        <translation>Splitter</translation>
    </message>
    <message>
        <source>Data Catcher Edit</source>
        <translation>Data Catcher Edit</translation>
    </message>
    <message>
        <source>Tree Widget</source>
        <translation>Tree widget</translation>
    </message>
    <message>
        <source>Área de scroll</source>
        <translation>Scroll area</translation>
    </message>
</context>
<context>
    <name>MapControlTiposEspaciador</name>
    <message>
        <source>Espaciador fijo</source>
        <translation>Fixed spacer</translation>
    </message>
    <message>
        <source>Espaciador expandible</source>
        <translation>Expanding spacer</translation>
    </message>
</context>
<context>
    <name>MapControlTiposMenuBoton</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Botón izquierda</source>
        <translation>Button on the left</translation>
    </message>
    <message>
        <source>Botón derecha</source>
        <translation>Button on the right</translation>
    </message>
    <message>
        <source>Botón oculto</source>
        <translation>Hidden button</translation>
    </message>
</context>
<context>
    <name>MapControlTiposRedimensionEnLayout</name>
    <message>
        <source>Por defecto</source>
        <translation>Default</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixed</translation>
    </message>
    <message>
        <source>Proporcional</source>
        <translation>Proportional</translation>
    </message>
</context>
<context>
    <name>MapCoverFlowModos</name>
    <message>
        <source>Campo objeto dibujo</source>
        <translation>Picture field</translation>
    </message>
    <message>
        <source>Formulario</source>
        <translation>Form</translation>
    </message>
</context>
<context>
    <name>MapDllFuncionTiposDato</name>
    <message>
        <source>void</source>
        <translation>void</translation>
    </message>
    <message>
        <source>char</source>
        <translation>char</translation>
    </message>
    <message>
        <source>unsigned char</source>
        <translation>unsigned char</translation>
    </message>
    <message>
        <source>short</source>
        <translation>short</translation>
    </message>
    <message>
        <source>unsigned short</source>
        <translation>unsigned short</translation>
    </message>
    <message>
        <source>int</source>
        <translation>int</translation>
    </message>
    <message>
        <source>unsigned int</source>
        <translation>unsigned int</translation>
    </message>
    <message>
        <source>long</source>
        <translation>long</translation>
    </message>
    <message>
        <source>unsigned long</source>
        <translation>unsigned long</translation>
    </message>
    <message>
        <source>long long</source>
        <translation>long long</translation>
    </message>
    <message>
        <source>unsigned long long</source>
        <translation>unsigned long long</translation>
    </message>
    <message>
        <source>bool</source>
        <translation>bool</translation>
    </message>
    <message>
        <source>float</source>
        <translation>float</translation>
    </message>
    <message>
        <source>double</source>
        <translation>double</translation>
    </message>
    <message>
        <source>const void*</source>
        <translation>const void*</translation>
    </message>
    <message>
        <source>const char*</source>
        <translation>const char*</translation>
    </message>
    <message>
        <source>const unsigned char*</source>
        <translation>const unsigned char*</translation>
    </message>
    <message>
        <source>const short*</source>
        <translation>const short*</translation>
    </message>
    <message>
        <source>const unsigned short*</source>
        <translation>const unsigned short*</translation>
    </message>
    <message>
        <source>const int*</source>
        <translation>const int*</translation>
    </message>
    <message>
        <source>const unsigned int*</source>
        <translation>const unsigned int*</translation>
    </message>
    <message>
        <source>const long*</source>
        <translation>const long*</translation>
    </message>
    <message>
        <source>const unsigned long*</source>
        <translation>const unsigned long*</translation>
    </message>
    <message>
        <source>const long long*</source>
        <translation>const long long*</translation>
    </message>
    <message>
        <source>const unsigned long long*</source>
        <translation>const unsigned long long*</translation>
    </message>
    <message>
        <source>const bool*</source>
        <translation>const bool*</translation>
    </message>
    <message>
        <source>const float*</source>
        <translation>const float*</translation>
    </message>
    <message>
        <source>const double*</source>
        <translation>const double*</translation>
    </message>
</context>
<context>
    <name>MapDockModosAparcamiento</name>
    <message>
        <source>Incluir</source>
        <translation>Include</translation>
    </message>
    <message>
        <source>Añadir</source>
        <translation>Add</translation>
    </message>
</context>
<context>
    <name>MapDockPosiciones</name>
    <message>
        <source>Arriba</source>
        <translation>Top</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>Bottom</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
</context>
<context>
    <name>MapDockTiposWidget</name>
    <message>
        <source>Dock</source>
        <translation>Dock</translation>
    </message>
    <message>
        <source>Toolbar</source>
        <translation>Toolbar</translation>
    </message>
</context>
<context>
    <name>MapEjeAliineamientos</name>
    <message>
        <source>Izquierda/Abajo</source>
        <translation>Left/Bottom</translation>
    </message>
    <message>
        <source>Derecha/Arriba</source>
        <translation>Right/Top</translation>
    </message>
</context>
<context>
    <name>MapEjeTipos</name>
    <message>
        <source>Eje categorías</source>
        <translation>Category axis</translation>
    </message>
    <message>
        <source>Eje valores</source>
        <translation>Value axis</translation>
    </message>
</context>
<context>
    <name>MapEjeTiposCategoria</name>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>Numeric</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>Date and time</translation>
    </message>
</context>
<context>
    <name>MapEsquemaItemTipos</name>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Dibujo</source>
        <translation>Picture</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>Table</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>Process</translation>
    </message>
    <message>
        <source>Imagen Svg</source>
        <translation>SVG image</translation>
    </message>
</context>
<context>
    <name>MapEventoConnectParametros</name>
    <message>
        <source>Nº tecla</source>
        <translation>Key number</translation>
    </message>
    <message>
        <source>Shift pulsado</source>
        <translation>Shift held</translation>
    </message>
    <message>
        <source>Control pulsado</source>
        <translation>Control held</translation>
    </message>
    <message>
        <source>Alt pulsado</source>
        <translation>Alt held</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Nº botón</source>
        <translation>Button number</translation>
    </message>
    <message>
        <source>Posición x</source>
        <translation>X position</translation>
    </message>
    <message>
        <source>Posición y</source>
        <translation>Y position</translation>
    </message>
    <message>
        <source>Posición x global</source>
        <translation>Global x position</translation>
    </message>
    <message>
        <source>Posición y global</source>
        <translation>Global y position</translation>
    </message>
    <message>
        <source>Posición x antigua</source>
        <translation>Old x position</translation>
    </message>
    <message>
        <source>Posición y antigua</source>
        <translation>Old y position</translation>
    </message>
    <message>
        <source>Posición x nueva</source>
        <translation>New x position</translation>
    </message>
    <message>
        <source>Posición y nueva</source>
        <translation>New y position</translation>
    </message>
    <message>
        <source>Anchura antigua</source>
        <translation>Old width</translation>
    </message>
    <message>
        <source>Altura antigua</source>
        <translation>Old height</translation>
    </message>
    <message>
        <source>Anchura nueva</source>
        <translation>New width</translation>
    </message>
    <message>
        <source>Altura nueva</source>
        <translation>New height</translation>
    </message>
    <message>
        <source>Nuevo nº ítem de la lista</source>
        <translation>New item number of the list</translation>
    </message>
    <message>
        <source>Url</source>
        <translation>URL</translation>
    </message>
    <message>
        <source>Porcentaje progreso</source>
        <translation>Percentage of progress</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
</context>
<context>
    <name>MapEventoConnectSignals</name>
    <message>
        <source>Gana foco</source>
        <translation>Gets the focus</translation>
    </message>
    <message>
        <source>Pierde foco</source>
        <translation>Loses the focus</translation>
    </message>
    <message>
        <source>Tecla pulsada</source>
        <translation>Key pressed</translation>
    </message>
    <message>
        <source>Tecla soltada</source>
        <translation>Key released</translation>
    </message>
    <message>
        <source>Ratón: botón doble-click</source>
        <translation>Mouse: double click</translation>
    </message>
    <message>
        <source>Ratón: botón pulsado</source>
        <translation>Mouse: button pressed</translation>
    </message>
    <message>
        <source>Ratón: botón soltado</source>
        <translation>Mouse: button released</translation>
    </message>
    <message>
        <source>Ratón: movimiento</source>
        <translation>Mouse: movement</translation>
    </message>
    <message>
        <source>Ventana movida</source>
        <translation>Window moved</translation>
    </message>
    <message>
        <source>Ventana redimensionada</source>
        <translation>Window resized</translation>
    </message>
    <message>
        <source>Ítem: cambio de seleccionado</source>
        <translation>Item: selection changed</translation>
    </message>
    <message>
        <source>Post-Inicializado</source>
        <translation>After initialization</translation>
    </message>
    <message>
        <source>Timer</source>
        <translation>Timer</translation>
    </message>
    <message>
        <source>Botón pulsado</source>
        <translation>Button pressed</translation>
    </message>
    <message>
        <source>Acción disparada</source>
        <translation>Action triggered</translation>
    </message>
    <message>
        <source>Ítem: activado</source>
        <translation>Item: activated</translation>
    </message>
    <message>
        <source>Ítem: simple-click</source>
        <translation>Item: single click</translation>
    </message>
    <message>
        <source>Ítem: doble-click</source>
        <translation>Item: double click</translation>
    </message>
    <message>
        <source>Drop finalizado</source>
        <translation>Drop finished</translation>
    </message>
    <message>
        <source>Edición iniciada</source>
        <translation>Editing started</translation>
    </message>
    <message>
        <source>Edición aceptada</source>
        <translation>Editing accepted</translation>
    </message>
    <message>
        <source>Edición cancelada</source>
        <translation>Editing canceled</translation>
    </message>
    <message>
        <source>Value changed</source>
        <translation>Value changed</translation>
    </message>
    <message>
        <source>Pre-Inicialización</source>
        <translation>Before initialization</translation>
    </message>
    <message>
        <source>Link clicked</source>
        <translation>Link clicked</translation>
    </message>
    <message>
        <source>Load started</source>
        <translation>Load started</translation>
    </message>
    <message>
        <source>Load progress</source>
        <translation>Load progress</translation>
    </message>
    <message>
        <source>Load finished</source>
        <translation>Load finished</translation>
    </message>
    <message>
        <source>Url changed</source>
        <translation>URL changed</translation>
    </message>
    <message>
        <source>Ítem: pre cambio de seleccionado</source>
        <translation>Item: before the selection changes</translation>
    </message>
    <message>
        <source>Contents Changed (Obsoleta)</source>
        <translation>Contents changed (obsolete)</translation>
    </message>
    <message>
        <source>On close</source>
        <translation>On close</translation>
    </message>
    <message>
        <source>On show</source>
        <translation>On show</translation>
    </message>
    <message>
        <source>On hide</source>
        <translation>On hide</translation>
    </message>
    <message>
        <source>Pre-Edición aceptada</source>
        <translation>Before editing is accepted</translation>
    </message>
    <message>
        <source>Pre-Edición cancelada</source>
        <translation>Before editing is canceled</translation>
    </message>
    <message>
        <source>Vista activada</source>
        <translation>View activated</translation>
    </message>
    <message>
        <source>Vista añadida</source>
        <translation>View added</translation>
    </message>
    <message>
        <source>Pre-Vista cerrada</source>
        <translation>Before a view closes</translation>
    </message>
    <message>
        <source>Vista cerrada</source>
        <translation>View closed</translation>
    </message>
    <message>
        <source>Lista cambiada</source>
        <translation>List changed</translation>
    </message>
</context>
<context>
    <name>MapFichaExtensionModos</name>
    <message>
        <source>Campo puntero</source>
        <translation>Pointer field</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>Process</translation>
    </message>
</context>
<context>
    <name>MapFichaExtensionOpFlags</name>
    <message>
        <source>Previo a la operación principal</source>
        <translation>Before the main operation</translation>
    </message>
    <message>
        <source>Alta ficha extensión permitida</source>
        <translation>New extension records allowed</translation>
    </message>
    <message>
        <source>Baja ficha extensión permitida</source>
        <translation>Extension records can be deleted</translation>
    </message>
    <message>
        <source>Modificación ficha extensión permitida</source>
        <translation>Extension records can be changed</translation>
    </message>
    <message>
        <source>Botón alta tabla extensión</source>
        <translation>Button to add to the extension table</translation>
    </message>
    <message>
        <source>Botón baja tabla extensión</source>
        <translation>Button to delete from the extension table</translation>
    </message>
</context>
<context>
    <name>MapGenericAlineaciones</name>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
    <message>
        <source>Centrado</source>
        <translation>Centered</translation>
    </message>
    <message>
        <source>Justificado</source>
        <translation>Justified</translation>
    </message>
    <message>
        <source>Arriba</source>
        <translation>Top</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>Bottom</translation>
    </message>
</context>
<context>
    <name>MapGenericAspectosDibujo</name>
    <message>
        <source>Original centrado</source>
        <translation>Original, centered</translation>
    </message>
    <message>
        <source>Estirar / Encoger</source>
        <translation>Stretch / Shrink</translation>
    </message>
    <message>
        <source>Proporcionar sin ampliar</source>
        <translation>Fit without enlarging</translation>
    </message>
    <message>
        <source>Proporcionar</source>
        <translation>Fit</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>Tile</translation>
    </message>
    <message>
        <source>Original</source>
        <translation>Original</translation>
    </message>
</context>
<context>
    <name>MapGenericCombinacionTeclas</name>
    <message>
        <source>Tecla</source>
        <translation>Key</translation>
    </message>
    <message>
        <source>Shift + Tecla</source>
        <translation>Shift + Key</translation>
    </message>
    <message>
        <source>Control + Tecla</source>
        <translation>Control + Key</translation>
    </message>
    <message>
        <source>Control + Shift + Tecla</source>
        <translation>Control + Shift + Key</translation>
    </message>
</context>
<context>
    <name>MapGenericEstilosLinea</name>
    <message>
        <source>Ninguna</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Sólida</source>
        <translation>Solid</translation>
    </message>
    <message>
        <source>Guiones</source>
        <translation>Dashes</translation>
    </message>
    <message>
        <source>Puntos</source>
        <translation>Dots</translation>
    </message>
    <message>
        <source>Guión punto</source>
        <translation>Dash dot</translation>
    </message>
    <message>
        <source>Guión punto punto</source>
        <translation>Dash dot dot</translation>
    </message>
</context>
<context>
    <name>MapGenericOrientaciones</name>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>Vertical</translation>
    </message>
</context>
<context>
    <name>MapGenericOrigenDeDatos</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Ficha</source>
        <translation>Record</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>List</translation>
    </message>
</context>
<context>
    <name>MapGenericPosiciones</name>
    <message>
        <source>Arriba</source>
        <translation>Top</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>Bottom</translation>
    </message>
</context>
<context>
    <name>MapGenericSizeIconos</name>
    <message>
        <source>Pequeño</source>
        <translation>Small</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>Large</translation>
    </message>
    <message>
        <source>Original</source>
        <translation>Original</translation>
    </message>
</context>
<context>
    <name>MapGenericTeclasAceleradoras</name>
    <message>
        <source>Ninguna</source>
        <translation>None</translation>
    </message>
    <message>
        <source>F1</source>
        <translation>F1</translation>
    </message>
    <message>
        <source>F2</source>
        <translation>F2</translation>
    </message>
    <message>
        <source>F3</source>
        <translation>F3</translation>
    </message>
    <message>
        <source>F4</source>
        <translation>F4</translation>
    </message>
    <message>
        <source>F5</source>
        <translation>F5</translation>
    </message>
    <message>
        <source>F6</source>
        <translation>F6</translation>
    </message>
    <message>
        <source>F7</source>
        <translation>F7</translation>
    </message>
    <message>
        <source>F8</source>
        <translation>F8</translation>
    </message>
    <message>
        <source>F9</source>
        <translation>F9</translation>
    </message>
    <message>
        <source>F10</source>
        <translation>F10</translation>
    </message>
    <message>
        <source>F11</source>
        <translation>F11</translation>
    </message>
    <message>
        <source>F12</source>
        <translation>F12</translation>
    </message>
    <message>
        <source>Insertar</source>
        <translation>Insert</translation>
    </message>
    <message>
        <source>Suprimir</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Inicio</source>
        <translation>Home</translation>
    </message>
    <message>
        <source>Fin</source>
        <translation>End</translation>
    </message>
    <message>
        <source>Re Pág</source>
        <translation>Page Up</translation>
    </message>
    <message>
        <source>Av Pág</source>
        <translation>Page Down</translation>
    </message>
    <message>
        <source>0</source>
        <translation>0</translation>
    </message>
    <message>
        <source>1</source>
        <translation>1</translation>
    </message>
    <message>
        <source>2</source>
        <translation>2</translation>
    </message>
    <message>
        <source>3</source>
        <translation>3</translation>
    </message>
    <message>
        <source>4</source>
        <translation>4</translation>
    </message>
    <message>
        <source>5</source>
        <translation>5</translation>
    </message>
    <message>
        <source>6</source>
        <translation>6</translation>
    </message>
    <message>
        <source>7</source>
        <translation>7</translation>
    </message>
    <message>
        <source>8</source>
        <translation>8</translation>
    </message>
    <message>
        <source>9</source>
        <translation>9</translation>
    </message>
    <message>
        <source>A</source>
        <translation>A</translation>
    </message>
    <message>
        <source>B</source>
        <translation>B</translation>
    </message>
    <message>
        <source>C</source>
        <translation>C</translation>
    </message>
    <message>
        <source>D</source>
        <translation>D</translation>
    </message>
    <message>
        <source>E</source>
        <translation>E</translation>
    </message>
    <message>
        <source>F</source>
        <translation>F</translation>
    </message>
    <message>
        <source>G</source>
        <translation>G</translation>
    </message>
    <message>
        <source>H</source>
        <translation>H</translation>
    </message>
    <message>
        <source>I</source>
        <translation>I</translation>
    </message>
    <message>
        <source>J</source>
        <translation>J</translation>
    </message>
    <message>
        <source>K</source>
        <translation>K</translation>
    </message>
    <message>
        <source>L</source>
        <translation>L</translation>
    </message>
    <message>
        <source>M</source>
        <translation>M</translation>
    </message>
    <message>
        <source>N</source>
        <translation>N</translation>
    </message>
    <message>
        <source>O</source>
        <translation>O</translation>
    </message>
    <message>
        <source>P</source>
        <translation>P</translation>
    </message>
    <message>
        <source>Q</source>
        <translation>Q</translation>
    </message>
    <message>
        <source>R</source>
        <translation>R</translation>
    </message>
    <message>
        <source>S</source>
        <translation>S</translation>
    </message>
    <message>
        <source>T</source>
        <translation>T</translation>
    </message>
    <message>
        <source>U</source>
        <translation>U</translation>
    </message>
    <message>
        <source>V</source>
        <translation>V</translation>
    </message>
    <message>
        <source>W</source>
        <translation>W</translation>
    </message>
    <message>
        <source>X</source>
        <translation>X</translation>
    </message>
    <message>
        <source>Y</source>
        <translation>Y</translation>
    </message>
    <message>
        <source>Z</source>
        <translation>Z</translation>
    </message>
</context>
<context>
    <name>MapGenericTextElideModes</name>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
    <message>
        <source>Centro</source>
        <translation>Center</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
</context>
<context>
    <name>MapGenericTiposDeMenupopup</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Por defecto</source>
        <translation>Default</translation>
    </message>
    <message>
        <source>Personalizado</source>
        <translation>Custom</translation>
    </message>
    <message>
        <source>Por defecto extendido</source>
        <translation>Extended default</translation>
    </message>
</context>
<context>
    <name>MapGruposInstrucciones</name>
    <message>
        <source>Base de datos</source>
        <translation>Database</translation>
    </message>
    <message>
        <source>API</source>
        <translation>API</translation>
    </message>
    <message>
        <source>Bases de datos externas</source>
        <translation>External databases</translation>
    </message>
    <message>
        <source>Búsquedas</source>
        <translation>Searches</translation>
    </message>
    <message>
        <source>Cestas</source>
        <translation>Baskets</translation>
    </message>
    <message>
        <source>Fichas</source>
        <translation>Records</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>Fields</translation>
    </message>
    <message>
        <source>Listas</source>
        <translation>Lists</translation>
    </message>
    <message>
        <source>Fichas seleccionadas</source>
        <translation>Selected records</translation>
    </message>
    <message>
        <source>Tablas</source>
        <translation>Tables</translation>
    </message>
    <message>
        <source>Tubos</source>
        <translation>Pipes</translation>
    </message>
    <message>
        <source>Comunicación</source>
        <translation>Communication</translation>
    </message>
    <message>
        <source>Internet</source>
        <translation>Internet</translation>
    </message>
    <message>
        <source>Protocolo TCP</source>
        <translation>TCP protocol</translation>
    </message>
    <message>
        <source>Puerto serie</source>
        <translation>Serial port</translation>
    </message>
    <message>
        <source>SDX</source>
        <translation>SDX</translation>
    </message>
    <message>
        <source>Interfaz</source>
        <translation>Interface</translation>
    </message>
    <message>
        <source>Acciones</source>
        <translation>Actions</translation>
    </message>
    <message>
        <source>Formularios</source>
        <translation>Forms</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>Object</translation>
    </message>
    <message>
        <source>Vistas de datos</source>
        <translation>Data views</translation>
    </message>
    <message>
        <source>Controles</source>
        <translation>Controls</translation>
    </message>
    <message>
        <source>Procesos</source>
        <translation>Processes</translation>
    </message>
    <message>
        <source>Diálogos</source>
        <translation>Dialogs</translation>
    </message>
    <message>
        <source>Localizadores</source>
        <translation>Locators</translation>
    </message>
    <message>
        <source>Básicos</source>
        <translation>Basic</translation>
    </message>
    <message>
        <source>Controles de flujo</source>
        <translation>Flow control</translation>
    </message>
    <message>
        <source>Salida/Retornos</source>
        <translation>Output/Returns</translation>
    </message>
    <message>
        <source>Scripts</source>
        <translation>Scripts</translation>
    </message>
    <message>
        <source>Transacciones</source>
        <translation>Transactions</translation>
    </message>
    <message>
        <source>Variables</source>
        <translation>Variables</translation>
    </message>
    <message>
        <source>Ejecución</source>
        <translation>Execution</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>System</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>Settings</translation>
    </message>
    <message>
        <source>Ficheros</source>
        <translation>Files</translation>
    </message>
    <message>
        <source>Directorios</source>
        <translation>Folders</translation>
    </message>
    <message>
        <source>Comandos</source>
        <translation>Commands</translation>
    </message>
    <message>
        <source>Pendientes</source>
        <translation>Pending</translation>
    </message>
    <message>
        <source>Ventana principal</source>
        <translation>Main window</translation>
    </message>
    <message>
        <source>Debug</source>
        <translation>Debug</translation>
    </message>
</context>
<context>
    <name>MapIndiceTipos</name>
    <message>
        <source>Clave única</source>
        <translation>Unique key</translation>
    </message>
    <message>
        <source>Palabras</source>
        <translation>Words</translation>
    </message>
    <message>
        <source>Múltiples claves</source>
        <translation>Multiple keys</translation>
    </message>
    <message>
        <source>Acepta repetidas</source>
        <translation>Duplicates allowed</translation>
    </message>
    <message>
        <source>Trozos de palabras</source>
        <translation>Parts of words</translation>
    </message>
</context>
<context>
    <name>MapInfoInforme</name>
    <message>
        <source>Por defecto</source>
        <translation>Default</translation>
    </message>
</context>
<context>
    <name>MapInformeMargenes</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Por defecto</source>
        <translation>Default</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixed</translation>
    </message>
</context>
<context>
    <name>MapInformeModosPrintPreview</name>
    <message>
        <source>Una página</source>
        <translation>One page</translation>
    </message>
    <message>
        <source>Dos páginas</source>
        <translation>Two pages</translation>
    </message>
    <message>
        <source>Todas las páginas</source>
        <translation>All pages</translation>
    </message>
</context>
<context>
    <name>MapInformeOrientaciones</name>
    <message>
        <source>Vertical</source>
        <translation>Portrait</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Landscape</translation>
    </message>
</context>
<context>
    <name>MapInformePaperSizes</name>
    <message>
        <source>A0</source>
        <translation>A0</translation>
    </message>
    <message>
        <source>A1</source>
        <translation>A1</translation>
    </message>
    <message>
        <source>A2</source>
        <translation>A2</translation>
    </message>
    <message>
        <source>A3</source>
        <translation>A3</translation>
    </message>
    <message>
        <source>A4</source>
        <translation>A4</translation>
    </message>
    <message>
        <source>A5</source>
        <translation>A5</translation>
    </message>
    <message>
        <source>A6</source>
        <translation>A6</translation>
    </message>
    <message>
        <source>A7</source>
        <translation>A7</translation>
    </message>
    <message>
        <source>A8</source>
        <translation>A8</translation>
    </message>
    <message>
        <source>A9</source>
        <translation>A9</translation>
    </message>
    <message>
        <source>B0</source>
        <translation>B0</translation>
    </message>
    <message>
        <source>B1</source>
        <translation>B1</translation>
    </message>
    <message>
        <source>B10</source>
        <translation>B10</translation>
    </message>
    <message>
        <source>B2</source>
        <translation>B2</translation>
    </message>
    <message>
        <source>B3</source>
        <translation>B3</translation>
    </message>
    <message>
        <source>B4</source>
        <translation>B4</translation>
    </message>
    <message>
        <source>B5</source>
        <translation>B5</translation>
    </message>
    <message>
        <source>B6</source>
        <translation>B6</translation>
    </message>
    <message>
        <source>B7</source>
        <translation>B7</translation>
    </message>
    <message>
        <source>B8</source>
        <translation>B8</translation>
    </message>
    <message>
        <source>B9</source>
        <translation>B9</translation>
    </message>
    <message>
        <source>C5E</source>
        <translation>C5E</translation>
    </message>
    <message>
        <source>Comm10E</source>
        <translation>Comm10E</translation>
    </message>
    <message>
        <source>DLE</source>
        <translation>DLE</translation>
    </message>
    <message>
        <source>Executive</source>
        <translation>Executive</translation>
    </message>
    <message>
        <source>Folio</source>
        <translation>Folio</translation>
    </message>
    <message>
        <source>Ledger</source>
        <translation>Ledger</translation>
    </message>
    <message>
        <source>Legal</source>
        <translation>Legal</translation>
    </message>
    <message>
        <source>Letter</source>
        <translation>Letter</translation>
    </message>
    <message>
        <source>Tabloid</source>
        <translation>Tabloid</translation>
    </message>
</context>
<context>
    <name>MapInformeResoluciones</name>
    <message>
        <source>Alta</source>
        <translation>High</translation>
    </message>
    <message>
        <source>Pantalla</source>
        <translation>Screen</translation>
    </message>
</context>
<context>
    <name>MapInformeSalidas</name>
    <message>
        <source>Cuadro de selección de impresora</source>
        <translation>Printer dialog</translation>
    </message>
    <message>
        <source>Impresora por defecto</source>
        <translation>Default printer</translation>
    </message>
    <message>
        <source>Impresora lógica</source>
        <translation>Logical printer</translation>
    </message>
    <message>
        <source>Presentación preliminar</source>
        <translation>Print preview</translation>
    </message>
    <message>
        <source>Fichero</source>
        <translation>File</translation>
    </message>
</context>
<context>
    <name>MapInformeZoomsPrintPreview</name>
    <message>
        <source>Página completa</source>
        <translation>Whole page</translation>
    </message>
    <message>
        <source>Ancho de página</source>
        <translation>Page width</translation>
    </message>
</context>
<context>
    <name>MapInsertarEn</name>
    <message>
        <source>.Por defecto</source>
        <translation>.Default</translation>
    </message>
</context>
<context>
    <name>MapInstruccionDockFeatures</name>
    <message>
        <source>Cerrable</source>
        <translation>Closable</translation>
    </message>
    <message>
        <source>Movible</source>
        <translation>Movable</translation>
    </message>
    <message>
        <source>Flotable</source>
        <translation>Floatable</translation>
    </message>
    <message>
        <source>Barra de título vertical</source>
        <translation>Vertical title bar</translation>
    </message>
</context>
<context>
    <name>MapInstruccionFichasProcesar</name>
    <message>
        <source>Todas</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Seleccionadas</source>
        <translation>Selected ones</translation>
    </message>
</context>
<context>
    <name>MapInstruccionIconos</name>
    <message>
        <source>Información</source>
        <translation>Information</translation>
    </message>
    <message>
        <source>Exclamación</source>
        <translation>Exclamation</translation>
    </message>
    <message>
        <source>Stop</source>
        <translation>Stop</translation>
    </message>
</context>
<context>
    <name>MapInstruccionModosAperturaFichero</name>
    <message>
        <source>Solo lectura</source>
        <translation>Read only</translation>
    </message>
    <message>
        <source>Lectura/escritura</source>
        <translation>Read/write</translation>
    </message>
    <message>
        <source>Lectura/escritura (Crea o limpia)</source>
        <translation>Read/write (creates or empties)</translation>
    </message>
    <message>
        <source>Lectura/escritura (Crea o agrega)</source>
        <translation>Read/write (creates or appends)</translation>
    </message>
</context>
<context>
    <name>MapInstruccionModosEjecucion</name>
    <message>
        <source>1º plano: Local (síncrono)</source>
        <translation>Foreground: local (synchronous)</translation>
    </message>
    <message>
        <source>2º plano: Local multitarea (asíncrono)</source>
        <translation>Background: local (asynchronous)</translation>
    </message>
    <message>
        <source>3º plano: Servidor (síncrono)</source>
        <translation>On the server (synchronous)</translation>
    </message>
    <message>
        <source>4º plano: Servidor (asíncrono)</source>
        <translation>On the server (asynchronous)</translation>
    </message>
    <message>
        <source>3º plano: Búsqueda servidor (síncrono)</source>
        <translation>Search on the server (synchronous)</translation>
    </message>
</context>
<context>
    <name>MapInstruccionModosLanzarAplicacion</name>
    <message>
        <source>Esperar</source>
        <translation>Wait</translation>
    </message>
    <message>
        <source>No esperar</source>
        <translation>Don&apos;t wait</translation>
    </message>
</context>
<context>
    <name>MapInstruccionOrdenBytes</name>
    <message>
        <source>BigEndian</source>
        <translation>BigEndian</translation>
    </message>
    <message>
        <source>LittleEndian</source>
        <translation>LittleEndian</translation>
    </message>
</context>
<context>
    <name>MapInstruccionOrdenes</name>
    <message>
        <source>Ascendente</source>
        <translation>Ascending</translation>
    </message>
    <message>
        <source>Descendente</source>
        <translation>Descending</translation>
    </message>
</context>
<context>
    <name>MapInstruccionOrigenes</name>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Fichero</source>
        <translation>File</translation>
    </message>
</context>
<context>
    <name>MapInstruccionParametros</name>
    <message>
        <source>Fórmula de dato</source>
        <translation>Value (formula)</translation>
    </message>
    <message>
        <source>Fórmula de texto</source>
        <translation>Text (formula)</translation>
    </message>
    <message>
        <source>Fórmula de mensaje</source>
        <translation>Message (formula)</translation>
    </message>
    <message>
        <source>Fórmula de título opcional</source>
        <translation>Title formula</translation>
    </message>
    <message>
        <source>Fórmula de descripción</source>
        <translation>Description (formula)</translation>
    </message>
    <message>
        <source>Fórmula de cadena</source>
        <translation>Text string (formula)</translation>
    </message>
    <message>
        <source>Fórmula de condición</source>
        <translation>Condition (formula)</translation>
    </message>
    <message>
        <source>Fórmula de valor inicial</source>
        <translation>Initial value (formula)</translation>
    </message>
    <message>
        <source>Fórmula de valor de incremento</source>
        <translation>Increment (formula)</translation>
    </message>
    <message>
        <source>Fórmula de tamaño</source>
        <translation>Size (formula)</translation>
    </message>
    <message>
        <source>Fórmula de filtro</source>
        <translation>Filter (formula)</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>Formula</translation>
    </message>
    <message>
        <source>Fórmula de número de campo</source>
        <translation>Field number (formula)</translation>
    </message>
    <message>
        <source>Fórmula de resolución</source>
        <translation>Resolution (formula)</translation>
    </message>
    <message>
        <source>Fórmula de porcentaje que realiza del proceso</source>
        <translation>Percentage done (formula)</translation>
    </message>
    <message>
        <source>Fórmula de tiempo de espera en segundos</source>
        <translation>Waiting time in seconds (formula)</translation>
    </message>
    <message>
        <source>Fórmula de tiempo de espera en milisegundos</source>
        <translation>Waiting time in milliseconds (formula)</translation>
    </message>
    <message>
        <source>Fórmula de fecha</source>
        <translation>Date (formula)</translation>
    </message>
    <message>
        <source>Fórmula de hora</source>
        <translation>Time (formula)</translation>
    </message>
    <message>
        <source>Fórmula de senda</source>
        <translation>Path (formula)</translation>
    </message>
    <message>
        <source>Fórmula de senda de origen</source>
        <translation>Source path (formula)</translation>
    </message>
    <message>
        <source>Fórmula de senda de destino</source>
        <translation>Destination path (formula)</translation>
    </message>
    <message>
        <source>Fórmula de senda LUMO</source>
        <translation>LUMO path (formula)</translation>
    </message>
    <message>
        <source>Fórmula de senda LUMO de origen</source>
        <translation>Source LUMO path (formula)</translation>
    </message>
    <message>
        <source>Fórmula de senda LUMO de destino</source>
        <translation>Destination LUMO path (formula)</translation>
    </message>
    <message>
        <source>Fórmula de filtro de archivos</source>
        <translation>File filter (formula)</translation>
    </message>
    <message>
        <source>Fórmula de URL</source>
        <translation>URL (formula)</translation>
    </message>
    <message>
        <source>Fórmula del servidor (dominio_ip:puerto, puerto opcional)</source>
        <translation>Server formula (domain_ip:port, the port is optional)</translation>
    </message>
    <message>
        <source>Fórmula de puerto</source>
        <translation>Port (formula)</translation>
    </message>
    <message>
        <source>Fórmula de usuario</source>
        <translation>User (formula)</translation>
    </message>
    <message>
        <source>Fórmula de contraseña</source>
        <translation>Password (formula)</translation>
    </message>
    <message>
        <source>Fórmula de nombre de origen de datos (DSN) o cadena de conexión para ODBC, o nombre de la base de datos</source>
        <translation>Database name, or ODBC data source name (DSN) or connection string (formula)</translation>
    </message>
    <message>
        <source>Fórmula de opciones de conexión</source>
        <translation>Connection options (formula)</translation>
    </message>
    <message>
        <source>Fórmula de comando SQL</source>
        <translation>SQL command (formula)</translation>
    </message>
    <message>
        <source>Fórmula de condición para activar el modo solo avanzar para las filas obtenidas</source>
        <translation>Forward-only rows if (formula)</translation>
    </message>
    <message>
        <source>Fórmula de nombre de la columna</source>
        <translation>Column name (formula)</translation>
    </message>
    <message>
        <source>Fórmula de número de columna</source>
        <translation>Column number (formula)</translation>
    </message>
    <message>
        <source>Fórmula de clave raíz</source>
        <translation>Root key (formula)</translation>
    </message>
    <message>
        <source>Fórmula de senda de sección</source>
        <translation>Section path (formula)</translation>
    </message>
    <message>
        <source>Fórmula de entrada</source>
        <translation>Entry (formula)</translation>
    </message>
    <message>
        <source>Fórmula de número de bytes</source>
        <translation>Number of bytes (formula)</translation>
    </message>
    <message>
        <source>Fórmula de carácter marca</source>
        <translation>Mark character (formula)</translation>
    </message>
    <message>
        <source>Fórmula valor del byte (0 a 255)</source>
        <translation>Byte formula (0 to 255)</translation>
    </message>
    <message>
        <source>Fórmula valor del entero 16 bits (0 a 65535)</source>
        <translation>16-bit integer formula (0 to 65535)</translation>
    </message>
    <message>
        <source>Fórmula valor del entero 32 bits (0 a 4294967295)</source>
        <translation>32-bit integer formula (0 to 4294967295)</translation>
    </message>
    <message>
        <source>Fórmula valor del entero 64 bits (0 a 18446744073709551615)</source>
        <translation>64-bit integer formula (0 to 18446744073709551615)</translation>
    </message>
    <message>
        <source>Fórmula de comando</source>
        <translation>Command (formula)</translation>
    </message>
    <message>
        <source>Fórmula de parámetros</source>
        <translation>Parameters (formula)</translation>
    </message>
    <message>
        <source>Fórmula nombre de la propiedad</source>
        <translation>Property name (formula)</translation>
    </message>
    <message>
        <source>Fórmula valor de la propiedad</source>
        <translation>Property value (formula)</translation>
    </message>
    <message>
        <source>Fórmula texto del script</source>
        <translation>Script text (formula)</translation>
    </message>
    <message>
        <source>Fórmula valor de retorno de la aplicación</source>
        <translation>Application&apos;s return value (formula)</translation>
    </message>
    <message>
        <source>Fórmula de expresión regular</source>
        <translation>Regular expression (formula)</translation>
    </message>
    <message>
        <source>Fórmula de hoja de estilo CSS</source>
        <translation>CSS style sheet (formula)</translation>
    </message>
    <message>
        <source>Fórmula de definición del informe</source>
        <translation>Report definition (formula)</translation>
    </message>
    <message>
        <source>Fórmula de plantilla</source>
        <translation>Template (formula)</translation>
    </message>
    <message>
        <source>Fórmula de condición para usar la impresora por defecto</source>
        <translation>Use the default printer if (formula)</translation>
    </message>
    <message>
        <source>Fórmula de parámetros (id1:valor1|id2:valor2...)</source>
        <translation>Parameters formula (id1:value1|id2:value2...)</translation>
    </message>
    <message>
        <source>Identificador de variable local</source>
        <translation>Local variable</translation>
    </message>
    <message>
        <source>Identificador de variable local array</source>
        <translation>Local array variable</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica para bucle</source>
        <translation>Local numeric variable for the loop</translation>
    </message>
    <message>
        <source>Identificador de variable local de retorno</source>
        <translation>Local variable for the result</translation>
    </message>
    <message>
        <source>Identificador de variable local booleana de retorno de ok</source>
        <translation>Local boolean variable for success</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno</source>
        <translation>Local numeric variable for the result</translation>
    </message>
    <message>
        <source>Identificador de variable local alfabética de retorno</source>
        <translation>Local text variable for the result</translation>
    </message>
    <message>
        <source>Identificador de variable local fecha de retorno</source>
        <translation>Local date variable for the result</translation>
    </message>
    <message>
        <source>Identificador de variable local hora de retorno</source>
        <translation>Local time variable for the result</translation>
    </message>
    <message>
        <source>Identificador de variable local alfabética de retorno de carácter</source>
        <translation>Local text variable for the character</translation>
    </message>
    <message>
        <source>Identificador de variable local alfabética de retorno de senda en curso</source>
        <translation>Local text variable for the current path</translation>
    </message>
    <message>
        <source>Identificador de variable local alfabética de retorno de carpeta en curso</source>
        <translation>Local text variable for the current folder</translation>
    </message>
    <message>
        <source>Identificador de variable local booleana de retorno que indica si es directorio</source>
        <translation>Local boolean variable that tells whether it is a folder</translation>
    </message>
    <message>
        <source>Identificador de variable local booleana de retorno que indica si es solo lectura</source>
        <translation>Local boolean variable that tells whether it is read-only</translation>
    </message>
    <message>
        <source>Identificador de variable local booleana de retorno que indica si ha actualizado</source>
        <translation>Local boolean variable that tells whether it was updated</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de tamaño en bytes</source>
        <translation>Local numeric variable for the size in bytes</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de número de filas afectadas</source>
        <translation>Local numeric variable for the number of affected rows</translation>
    </message>
    <message>
        <source>Identificador de variable local array de puertos</source>
        <translation>Local array variable for the ports</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de porcentaje de memoria ocupado</source>
        <translation>Local numeric variable for the percentage of memory in use</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de bytes de memoria total</source>
        <translation>Local numeric variable for the bytes of memory in all</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de bytes de memoria libre</source>
        <translation>Local numeric variable for the bytes of free memory</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de ratio</source>
        <translation>Local numeric variable for the ratio</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de ancho</source>
        <translation>Local numeric variable for the width</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de alto</source>
        <translation>Local numeric variable for the height</translation>
    </message>
    <message>
        <source>Identificador de variable local de retorno del script</source>
        <translation>Local variable that the script returns</translation>
    </message>
    <message>
        <source>Identificador de variable local booleana de retorno de ok del script</source>
        <translation>Local boolean variable that tells whether the script succeeded</translation>
    </message>
    <message>
        <source>Identificador de variable local alfabética de error del script</source>
        <translation>Local text variable for the script&apos;s error</translation>
    </message>
    <message>
        <source>Identificador de tabla</source>
        <translation>Table</translation>
    </message>
    <message>
        <source>Identificador de variable global</source>
        <translation>Global variable</translation>
    </message>
    <message>
        <source>Identificador de proceso</source>
        <translation>Process</translation>
    </message>
    <message>
        <source>Identificador de cola</source>
        <translation>Queue</translation>
    </message>
    <message>
        <source>Identificador de cesta</source>
        <translation>Basket</translation>
    </message>
    <message>
        <source>Identificador de índice complejo</source>
        <translation>Complex index</translation>
    </message>
    <message>
        <source>Identificador de protocolo TCP</source>
        <translation>TCP protocol</translation>
    </message>
    <message>
        <source>Identificador de dispositivo serie</source>
        <translation>Serial device</translation>
    </message>
    <message>
        <source>Identificador de rejilla</source>
        <translation>Grid</translation>
    </message>
    <message>
        <source>Identificador de formulario</source>
        <translation>Form</translation>
    </message>
    <message>
        <source>Identificador de impresora lógica</source>
        <translation>Logical printer</translation>
    </message>
    <message>
        <source>Identificador de informe</source>
        <translation>Report</translation>
    </message>
    <message>
        <source>Identificador de búsqueda</source>
        <translation>Search</translation>
    </message>
    <message>
        <source>Identificador de localizador</source>
        <translation>Locator</translation>
    </message>
    <message>
        <source>Identificador de acción</source>
        <translation>Action</translation>
    </message>
    <message>
        <source>Identificador de tubo de lista</source>
        <translation>List pipe</translation>
    </message>
    <message>
        <source>Identificador de tubo de ficha</source>
        <translation>Record pipe</translation>
    </message>
    <message>
        <source>Identificador de objeto</source>
        <translation>Object</translation>
    </message>
    <message>
        <source>Identificador de campo</source>
        <translation>Field</translation>
    </message>
    <message>
        <source>Identificador de campo de la tabla seleccionada</source>
        <translation>Field of the selected table</translation>
    </message>
    <message>
        <source>Identificador de campo puntero</source>
        <translation>Pointer field</translation>
    </message>
    <message>
        <source>Identificador de índice</source>
        <translation>Index</translation>
    </message>
    <message>
        <source>Identificador de enlace plural</source>
        <translation>Detail link</translation>
    </message>
    <message>
        <source>Identificador de variable local del objeto</source>
        <translation>Local variable of the object</translation>
    </message>
    <message>
        <source>Identificador de variable local de la vista de datos</source>
        <translation>Local variable of the data view</translation>
    </message>
    <message>
        <source>Identificador de control contenedor de formularios</source>
        <translation>Control that holds forms</translation>
    </message>
    <message>
        <source>Identificador de subcontrol</source>
        <translation>Subcontrol</translation>
    </message>
    <message>
        <source>Identificador de manejador de evento</source>
        <translation>Event handler</translation>
    </message>
    <message>
        <source>Identificador de dock</source>
        <translation>Dock</translation>
    </message>
    <message>
        <source>Manejador de base de datos externa</source>
        <translation>External database handle</translation>
    </message>
    <message>
        <source>Manejador de ficha</source>
        <translation>Record handle</translation>
    </message>
    <message>
        <source>Manejador de fichero</source>
        <translation>File handle</translation>
    </message>
    <message>
        <source>Manejador de objeto</source>
        <translation>Object handle</translation>
    </message>
    <message>
        <source>Manejador de interprete</source>
        <translation>Interpreter handle</translation>
    </message>
    <message>
        <source>Icono</source>
        <translation>Icon</translation>
    </message>
    <message>
        <source>Tipo de dato</source>
        <translation>Type of value</translation>
    </message>
    <message>
        <source>Orden</source>
        <translation>Order</translation>
    </message>
    <message>
        <source>Modo de apertura</source>
        <translation>Opening mode</translation>
    </message>
    <message>
        <source>Senda completa</source>
        <translation>Full path</translation>
    </message>
    <message>
        <source>Recursivo</source>
        <translation>Recursive</translation>
    </message>
    <message>
        <source>Orden de bytes</source>
        <translation>Byte order</translation>
    </message>
    <message>
        <source>Modo de ejecución</source>
        <translation>Execution mode</translation>
    </message>
    <message>
        <source>Modo de lanzar aplicación</source>
        <translation>How to start the application</translation>
    </message>
    <message>
        <source>Tipo de carpetas</source>
        <translation>Type of folders</translation>
    </message>
    <message>
        <source>Fichas a procesar</source>
        <translation>Records to process</translation>
    </message>
    <message>
        <source>Modo de cálculo</source>
        <translation>Calculation mode</translation>
    </message>
    <message>
        <source>Origen de la definición</source>
        <translation>Source of the definition</translation>
    </message>
    <message>
        <source>Origen de la plantilla</source>
        <translation>Source of the template</translation>
    </message>
    <message>
        <source>Tipo de fichero</source>
        <translation>File type</translation>
    </message>
    <message>
        <source>Características del dock</source>
        <translation>Features of the dock</translation>
    </message>
    <message>
        <source>Campo de resolución</source>
        <translation>Resolution field</translation>
    </message>
    <message>
        <source>Fórmulas de los parámetros</source>
        <translation>Parameter formulas</translation>
    </message>
    <message>
        <source>Driver de base de datos externa</source>
        <translation>Driver of the external database</translation>
    </message>
    <message>
        <source>Codificación</source>
        <translation>Encoding</translation>
    </message>
    <message>
        <source>Nombre de paleta</source>
        <translation>Name of the palette</translation>
    </message>
    <message>
        <source>Nombre de fuente</source>
        <translation>Name of the font</translation>
    </message>
    <message>
        <source>Comentario</source>
        <translation>Comment</translation>
    </message>
    <message>
        <source>Sin uso</source>
        <translation>Not used</translation>
    </message>
    <message>
        <source>Identificador de control</source>
        <translation>Control</translation>
    </message>
    <message>
        <source>Path scrip file</source>
        <translation>Path of the script file</translation>
    </message>
    <message>
        <source>Fórmula de posición (desde 0)</source>
        <translation>Formula of the position (from 0)</translation>
    </message>
    <message>
        <source>Fórmula de posición en la lista (desde 1)</source>
        <translation>Formula of the position in the list (from 1)</translation>
    </message>
</context>
<context>
    <name>MapInstruccionRecursivo</name>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>Yes</translation>
    </message>
</context>
<context>
    <name>MapInstruccionSendaCompleta</name>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>Yes</translation>
    </message>
</context>
<context>
    <name>MapInstruccionTiposCarpetas</name>
    <message>
        <source>Normales</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Datos Instancias</source>
        <translation>Instance data</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>All</translation>
    </message>
</context>
<context>
    <name>MapInstruccionTiposDato</name>
    <message>
        <source>Número</source>
        <translation>Number</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>Time</translation>
    </message>
</context>
<context>
    <name>MapInstruccionTiposFichero</name>
    <message>
        <source>PDF</source>
        <translation>PDF</translation>
    </message>
    <message>
        <source>SVG</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>Image</translation>
    </message>
    <message>
        <source>HTML</source>
        <translation>HTML</translation>
    </message>
</context>
<context>
    <name>MapInstrucciones</name>
    <message>
        <source>Libre</source>
        <translation>Blank line</translation>
    </message>
    <message>
        <source>APIKOR: Get nombre de campo por identificador (Obsoleto)</source>
        <translation>APIKOR: Get field name by identifier (obsolete)</translation>
    </message>
    <message>
        <source>APIKOR: Get nombre de campo por numero (Obsoleto)</source>
        <translation>APIKOR: Get field name by number (obsolete)</translation>
    </message>
    <message>
        <source>APIKOR: Get campo por numero (Obsoleto)</source>
        <translation>APIKOR: Get field by number (obsolete)</translation>
    </message>
    <message>
        <source>APIKOR: Get numero de campo por identificador (Obsoleto)</source>
        <translation>APIKOR: Get field number by identifier (obsolete)</translation>
    </message>
    <message>
        <source>APIKOR: Get número de campos (Obsoleto)</source>
        <translation>APIKOR: Get number of fields (obsolete)</translation>
    </message>
    <message>
        <source>APIKOR: Modificar campo por numero (Obsoleto)</source>
        <translation>APIKOR: Change field by number (obsolete)</translation>
    </message>
    <message>
        <source>Array: Set</source>
        <translation>Array: Set</translation>
    </message>
    <message>
        <source>Array: Insertar ítem</source>
        <translation>Array: Insert item</translation>
    </message>
    <message>
        <source>Array: Ordenar</source>
        <translation>Array: Sort</translation>
    </message>
    <message>
        <source>Array: Eliminar ítem</source>
        <translation>Array: Delete item</translation>
    </message>
    <message>
        <source>Array: Eliminar todos</source>
        <translation>Array: Delete all</translation>
    </message>
    <message>
        <source>Array: Get tamaño</source>
        <translation>Array: Get size</translation>
    </message>
    <message>
        <source>BD: Conectar</source>
        <translation>DB: Connect</translation>
    </message>
    <message>
        <source>BD: Finalizar recorrer lista sin procesar más filas</source>
        <translation>DB: End the loop without more rows</translation>
    </message>
    <message>
        <source>BD: Get dato de columna por nombre</source>
        <translation>DB: Get value of a column by name</translation>
    </message>
    <message>
        <source>BD: Get dato de columna por número</source>
        <translation>DB: Get value of a column by number</translation>
    </message>
    <message>
        <source>BD: Get nombre de columna por número</source>
        <translation>DB: Get name of a column by number</translation>
    </message>
    <message>
        <source>BD: Get número de columnas</source>
        <translation>DB: Get number of columns</translation>
    </message>
    <message>
        <source>BD: Recorrer lista</source>
        <translation>DB: Loop over the rows</translation>
    </message>
    <message>
        <source>BD: Crear manejador</source>
        <translation>DB: Create handle</translation>
    </message>
    <message>
        <source>BD: SQL</source>
        <translation>DB: SQL</translation>
    </message>
    <message>
        <source>For</source>
        <translation>For</translation>
    </message>
    <message>
        <source>Rem</source>
        <translation>Rem</translation>
    </message>
    <message>
        <source>If</source>
        <translation>If</translation>
    </message>
    <message>
        <source>Else</source>
        <translation>Else</translation>
    </message>
    <message>
        <source>Else if</source>
        <translation>Else if</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>Message</translation>
    </message>
    <message>
        <source>Modificar variable global</source>
        <translation>Change global variable</translation>
    </message>
    <message>
        <source>Pedir dato</source>
        <translation>Ask for a value</translation>
    </message>
    <message>
        <source>Recorrer buffer</source>
        <translation>Loop over a buffer</translation>
    </message>
    <message>
        <source>Set</source>
        <translation>Set</translation>
    </message>
    <message>
        <source>Regenerar índices de todas las tablas</source>
        <translation>Rebuild the indexes of all tables</translation>
    </message>
    <message>
        <source>Regenerar area de datos de la tabla</source>
        <translation>Rebuild the data of the table</translation>
    </message>
    <message>
        <source>Regenerar índices de la tabla</source>
        <translation>Rebuild the indexes of the table</translation>
    </message>
    <message>
        <source>Cesta: Agregar ficha a la cesta</source>
        <translation>Basket: Add the record</translation>
    </message>
    <message>
        <source>Cesta: Agregar lista a la cesta</source>
        <translation>Basket: Add the list</translation>
    </message>
    <message>
        <source>Cesta: Crear cesta local</source>
        <translation>Basket: Create a local basket</translation>
    </message>
    <message>
        <source>Cesta: ¿Está la ficha en la cesta?</source>
        <translation>Basket: Is the record in the basket?</translation>
    </message>
    <message>
        <source>Cesta: Limpiar</source>
        <translation>Basket: Empty</translation>
    </message>
    <message>
        <source>Cesta: Procesar</source>
        <translation>Basket: Process</translation>
    </message>
    <message>
        <source>Cesta: Quitar ficha de la cesta</source>
        <translation>Basket: Take the record out</translation>
    </message>
    <message>
        <source>Cesta: Quitar lista de la cesta</source>
        <translation>Basket: Take the list out</translation>
    </message>
    <message>
        <source>Cesta: Cruzar lista de la cesta</source>
        <translation>Basket: Intersect with the list</translation>
    </message>
    <message>
        <source>Configuración del sistema: Eliminar entrada</source>
        <translation>System settings: Delete entry</translation>
    </message>
    <message>
        <source>Configuración del sistema: Leer número entero</source>
        <translation>System settings: Read an integer</translation>
    </message>
    <message>
        <source>Configuración del sistema: Leer cadena de texto</source>
        <translation>System settings: Read a text</translation>
    </message>
    <message>
        <source>Configuración del sistema: Escribir número entero</source>
        <translation>System settings: Write an integer</translation>
    </message>
    <message>
        <source>Configuración del sistema: Escribir cadena de texto</source>
        <translation>System settings: Write a text</translation>
    </message>
    <message>
        <source>Pendiente 49</source>
        <translation>Pending 49</translation>
    </message>
    <message>
        <source>Pendiente 50</source>
        <translation>Pending 50</translation>
    </message>
    <message>
        <source>Pendiente 51</source>
        <translation>Pending 51</translation>
    </message>
    <message>
        <source>Pendiente 52</source>
        <translation>Pending 52</translation>
    </message>
    <message>
        <source>Pendiente 53</source>
        <translation>Pending 53</translation>
    </message>
    <message>
        <source>Pendiente 54</source>
        <translation>Pending 54</translation>
    </message>
    <message>
        <source>Pendiente 55</source>
        <translation>Pending 55</translation>
    </message>
    <message>
        <source>Pendiente 56</source>
        <translation>Pending 56</translation>
    </message>
    <message>
        <source>Pendiente 57</source>
        <translation>Pending 57</translation>
    </message>
    <message>
        <source>Pendiente 58</source>
        <translation>Pending 58</translation>
    </message>
    <message>
        <source>Pendiente 59</source>
        <translation>Pending 59</translation>
    </message>
    <message>
        <source>Pendiente 60</source>
        <translation>Pending 60</translation>
    </message>
    <message>
        <source>Pendiente 61</source>
        <translation>Pending 61</translation>
    </message>
    <message>
        <source>Pendiente 62</source>
        <translation>Pending 62</translation>
    </message>
    <message>
        <source>Pendiente 63</source>
        <translation>Pending 63</translation>
    </message>
    <message>
        <source>Pendiente 64</source>
        <translation>Pending 64</translation>
    </message>
    <message>
        <source>Pendiente 65</source>
        <translation>Pending 65</translation>
    </message>
    <message>
        <source>Pendiente 66</source>
        <translation>Pending 66</translation>
    </message>
    <message>
        <source>Pendiente 67</source>
        <translation>Pending 67</translation>
    </message>
    <message>
        <source>Pendiente 68</source>
        <translation>Pending 68</translation>
    </message>
    <message>
        <source>Pendiente 69</source>
        <translation>Pending 69</translation>
    </message>
    <message>
        <source>Pendiente 70</source>
        <translation>Pending 70</translation>
    </message>
    <message>
        <source>Pendiente 71</source>
        <translation>Pending 71</translation>
    </message>
    <message>
        <source>Pendiente 72</source>
        <translation>Pending 72</translation>
    </message>
    <message>
        <source>Alta de ficha</source>
        <translation>New record</translation>
    </message>
    <message>
        <source>Alta de ficha de maestro con formulario</source>
        <translation>New master record with a form</translation>
    </message>
    <message>
        <source>Comprobar fórmula dinámica</source>
        <translation>Check a dynamic formula</translation>
    </message>
    <message>
        <source>¿Ya existe en el índice?</source>
        <translation>Is it already in the index?</translation>
    </message>
    <message>
        <source>¿Ya existe en alguno de sus índices de clave única?</source>
        <translation>Is it already in any of its indexes of unique keys?</translation>
    </message>
    <message>
        <source>Exportar binario</source>
        <translation>Export binary</translation>
    </message>
    <message>
        <source>Exportar dibujo</source>
        <translation>Export picture</translation>
    </message>
    <message>
        <source>Exportar texto</source>
        <translation>Export text</translation>
    </message>
    <message>
        <source>Get campo</source>
        <translation>Get field</translation>
    </message>
    <message>
        <source>¿Ha cambiado el campo?</source>
        <translation>Has the field changed?</translation>
    </message>
    <message>
        <source>¿Ha cambiado la ficha?</source>
        <translation>Has the record changed?</translation>
    </message>
    <message>
        <source>Importar binario</source>
        <translation>Import binary</translation>
    </message>
    <message>
        <source>Importar dibujo</source>
        <translation>Import picture</translation>
    </message>
    <message>
        <source>Importar texto</source>
        <translation>Import text</translation>
    </message>
    <message>
        <source>Leer ficha de maestro</source>
        <translation>Read the master record</translation>
    </message>
    <message>
        <source>Limpiar campo objeto</source>
        <translation>Empty the object field</translation>
    </message>
    <message>
        <source>Modificar campo</source>
        <translation>Change field</translation>
    </message>
    <message>
        <source>Modificar ficha de maestro</source>
        <translation>Change the master record</translation>
    </message>
    <message>
        <source>Pedir formulario</source>
        <translation>Ask with a form</translation>
    </message>
    <message>
        <source>Crear copia de ficha en memoria</source>
        <translation>Copy the record in memory</translation>
    </message>
    <message>
        <source>Crear nueva ficha en memoria</source>
        <translation>New record in memory</translation>
    </message>
    <message>
        <source>Procesar ficha en memoria</source>
        <translation>Process the record in memory</translation>
    </message>
    <message>
        <source>Get atributos de dibujo</source>
        <translation>Get attributes of a picture</translation>
    </message>
    <message>
        <source>Editor de dibujos</source>
        <translation>Picture editor</translation>
    </message>
    <message>
        <source>Cambiar directorio por defecto</source>
        <translation>Change the default folder</translation>
    </message>
    <message>
        <source>Copiar fichero</source>
        <translation>Copy file</translation>
    </message>
    <message>
        <source>Crear directorio</source>
        <translation>Create folder</translation>
    </message>
    <message>
        <source>Eliminar directorio</source>
        <translation>Delete folder</translation>
    </message>
    <message>
        <source>Renombrar directorio</source>
        <translation>Rename folder</translation>
    </message>
    <message>
        <source>Eliminar fichero de disco</source>
        <translation>Delete file from disk</translation>
    </message>
    <message>
        <source>Renombrar o mover fichero</source>
        <translation>Rename or move file</translation>
    </message>
    <message>
        <source>¿Existe fichero?</source>
        <translation>Does the file exist?</translation>
    </message>
    <message>
        <source>Fichero: Abrir</source>
        <translation>File: Open</translation>
    </message>
    <message>
        <source>Fichero: Grabar línea</source>
        <translation>File: Write line</translation>
    </message>
    <message>
        <source>Fichero: Leer línea</source>
        <translation>File: Read line</translation>
    </message>
    <message>
        <source>Get atributos del fichero</source>
        <translation>Get attributes of the file</translation>
    </message>
    <message>
        <source>Pendiente 109</source>
        <translation>Pending 109</translation>
    </message>
    <message>
        <source>Pendiente 110</source>
        <translation>Pending 110</translation>
    </message>
    <message>
        <source>Pendiente 111</source>
        <translation>Pending 111</translation>
    </message>
    <message>
        <source>Pendiente 112</source>
        <translation>Pending 112</translation>
    </message>
    <message>
        <source>Recorrer directorio</source>
        <translation>Loop over a folder</translation>
    </message>
    <message>
        <source>Ventana de selección de fichero</source>
        <translation>Dialog to choose a file</translation>
    </message>
    <message>
        <source>Ventana de selección de directorio</source>
        <translation>Dialog to choose a folder</translation>
    </message>
    <message>
        <source>Get fichero de URL</source>
        <translation>Get a file from a URL</translation>
    </message>
    <message>
        <source>Pendiente 117</source>
        <translation>Pending 117</translation>
    </message>
    <message>
        <source>Pendiente 118</source>
        <translation>Pending 118</translation>
    </message>
    <message>
        <source>Pendiente 119</source>
        <translation>Pending 119</translation>
    </message>
    <message>
        <source>Cortar lista</source>
        <translation>Cut the list</translation>
    </message>
    <message>
        <source>Filtrar lista</source>
        <translation>Filter the list</translation>
    </message>
    <message>
        <source>Invertir lista</source>
        <translation>Reverse the list</translation>
    </message>
    <message>
        <source>Multipartir lista</source>
        <translation>Split the list into several</translation>
    </message>
    <message>
        <source>Ordenar lista</source>
        <translation>Sort the list</translation>
    </message>
    <message>
        <source>Quitar ficha de la lista</source>
        <translation>Take the record off the list</translation>
    </message>
    <message>
        <source>Recorrer lista eliminando fichas</source>
        <translation>Loop over the list deleting records</translation>
    </message>
    <message>
        <source>Recorrer lista eliminando fichas sin desactualizar</source>
        <translation>Loop over the list deleting records without undoing their updates</translation>
    </message>
    <message>
        <source>Recorrer lista lectura/escritura</source>
        <translation>Loop over the list, read/write</translation>
    </message>
    <message>
        <source>Recorrer lista solo lectura</source>
        <translation>Loop over the list, read only</translation>
    </message>
    <message>
        <source>Imprimir informe</source>
        <translation>Print report</translation>
    </message>
    <message>
        <source>Eliminar la ficha seleccionada</source>
        <translation>Delete the selected record</translation>
    </message>
    <message>
        <source>Eliminar la ficha seleccionada sin desactualizar</source>
        <translation>Delete the selected record without undoing its updates</translation>
    </message>
    <message>
        <source>Leer ficha seleccionada</source>
        <translation>Read the selected record</translation>
    </message>
    <message>
        <source>Modificar ficha seleccionada</source>
        <translation>Change the selected record</translation>
    </message>
    <message>
        <source>Modificar ficha seleccionada con formulario</source>
        <translation>Change the selected record with a form</translation>
    </message>
    <message>
        <source>Seleccionar ficha de la lista</source>
        <translation>Select a record of the list</translation>
    </message>
    <message>
        <source>Seleccionar ficha por posición</source>
        <translation>Select a record by position</translation>
    </message>
    <message>
        <source>Búsqueda</source>
        <translation>Search</translation>
    </message>
    <message>
        <source>Cargar lista</source>
        <translation>Load list</translation>
    </message>
    <message>
        <source>Cargar maestros</source>
        <translation>Load masters</translation>
    </message>
    <message>
        <source>Cargar plurales</source>
        <translation>Load details</translation>
    </message>
    <message>
        <source>Localizador</source>
        <translation>Locator</translation>
    </message>
    <message>
        <source>Deshacer transacción</source>
        <translation>Undo the transaction</translation>
    </message>
    <message>
        <source>Ejecutar proceso</source>
        <translation>Run a process</translation>
    </message>
    <message>
        <source>Esperar</source>
        <translation>Wait</translation>
    </message>
    <message>
        <source>Finalizar proceso</source>
        <translation>End the process</translation>
    </message>
    <message>
        <source>Pendiente 147</source>
        <translation>Pending 147</translation>
    </message>
    <message>
        <source>Pendiente 148</source>
        <translation>Pending 148</translation>
    </message>
    <message>
        <source>Cambiar porcentaje realizado del proceso</source>
        <translation>Change the percentage done of the process</translation>
    </message>
    <message>
        <source>Cambiar título de la transacción</source>
        <translation>Change the title of the transaction</translation>
    </message>
    <message>
        <source>Forzar transacción</source>
        <translation>Force a transaction</translation>
    </message>
    <message>
        <source>Protocolo TCP: Ejecutar funcion cliente</source>
        <translation>TCP protocol: Run a client function</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar buffer</source>
        <translation>TCP protocol: Send a buffer</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar fichero</source>
        <translation>TCP protocol: Send a file</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar línea</source>
        <translation>TCP protocol: Send a line</translation>
    </message>
    <message>
        <source>Protocolo TCP: Iniciar servicio</source>
        <translation>TCP protocol: Start the service</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir buffer</source>
        <translation>TCP protocol: Receive a buffer</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir fichero</source>
        <translation>TCP protocol: Receive a file</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir hasta caracter marca</source>
        <translation>TCP protocol: Receive up to a mark character</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir línea</source>
        <translation>TCP protocol: Receive a line</translation>
    </message>
    <message>
        <source>Protocolo TCP: ¿Esta iniciado el servicio?</source>
        <translation>TCP protocol: Is the service started?</translation>
    </message>
    <message>
        <source>Protocolo TCP: Terminar servicio</source>
        <translation>TCP protocol: End the service</translation>
    </message>
    <message>
        <source>Pendiente 163</source>
        <translation>Pending 163</translation>
    </message>
    <message>
        <source>Pendiente 164</source>
        <translation>Pending 164</translation>
    </message>
    <message>
        <source>Pendiente 165</source>
        <translation>Pending 165</translation>
    </message>
    <message>
        <source>Pendiente 166</source>
        <translation>Pending 166</translation>
    </message>
    <message>
        <source>Añadir ficha a la salida</source>
        <translation>Add the record to the output</translation>
    </message>
    <message>
        <source>Añadir lista a la salida</source>
        <translation>Add the list to the output</translation>
    </message>
    <message>
        <source>Set dato de retorno</source>
        <translation>Set the return value</translation>
    </message>
    <message>
        <source>Set retorno proceso = NO</source>
        <translation>Set the process&apos;s return = NO</translation>
    </message>
    <message>
        <source>SDX: Conectar</source>
        <translation>SDX: Connect</translation>
    </message>
    <message>
        <source>SDX: Actualizar fichero en local</source>
        <translation>SDX: Update the local file</translation>
    </message>
    <message>
        <source>SDX: Eliminar fichero en el servidor</source>
        <translation>SDX: Delete a file on the server</translation>
    </message>
    <message>
        <source>SDX: Subir fichero al servidor</source>
        <translation>SDX: Upload a file</translation>
    </message>
    <message>
        <source>SDX: Descargar fichero a local</source>
        <translation>SDX: Download a file</translation>
    </message>
    <message>
        <source>SDX: Renombrar o mover fichero en el servidor</source>
        <translation>SDX: Rename or move a file on the server</translation>
    </message>
    <message>
        <source>SDX: Get atributos de fichero en el servidor</source>
        <translation>SDX: Get attributes of a file on the server</translation>
    </message>
    <message>
        <source>Pendiente 178</source>
        <translation>Pending 178</translation>
    </message>
    <message>
        <source>Ejecutar comando del sistema</source>
        <translation>Run a command of the system</translation>
    </message>
    <message>
        <source>Ejecutar documento</source>
        <translation>Open a document</translation>
    </message>
    <message>
        <source>Emitir sonido</source>
        <translation>Beep</translation>
    </message>
    <message>
        <source>Get estado de la memoria física del sistema</source>
        <translation>Get the state of the physical memory</translation>
    </message>
    <message>
        <source>Lanzar aplicación</source>
        <translation>Start an application</translation>
    </message>
    <message>
        <source>Reproducir sonido</source>
        <translation>Play a sound</translation>
    </message>
    <message>
        <source>Set fecha y hora del sistema</source>
        <translation>Set the date and time of the system</translation>
    </message>
    <message>
        <source>Tubo de ficha</source>
        <translation>Record pipe</translation>
    </message>
    <message>
        <source>Tubo de lista</source>
        <translation>List pipe</translation>
    </message>
    <message>
        <source>Tubo de lista inducido</source>
        <translation>Induced list pipe</translation>
    </message>
    <message>
        <source>Script: Crear interprete (Obsoleto)</source>
        <translation>Script: Create interpreter (obsolete)</translation>
    </message>
    <message>
        <source>Script: Set property (Obsoleto)</source>
        <translation>Script: Set property (obsolete)</translation>
    </message>
    <message>
        <source>Script: Evaluar interprete (Obsoleto)</source>
        <translation>Script: Evaluate interpreter (obsolete)</translation>
    </message>
    <message>
        <source>Interfaz: Mostrar</source>
        <translation>Interface: Show</translation>
    </message>
    <message>
        <source>Interfaz: Ocultar</source>
        <translation>Interface: Hide</translation>
    </message>
    <message>
        <source>Interfaz: Habilitar</source>
        <translation>Interface: Enable</translation>
    </message>
    <message>
        <source>Interfaz: Deshabilitar</source>
        <translation>Interface: Disable</translation>
    </message>
    <message>
        <source>Interfaz: Establecer foco</source>
        <translation>Interface: Set the focus</translation>
    </message>
    <message>
        <source>Interfaz: Establecer paleta</source>
        <translation>Interface: Set the palette</translation>
    </message>
    <message>
        <source>Interfaz: Establecer fuente</source>
        <translation>Interface: Set the font</translation>
    </message>
    <message>
        <source>Interfaz: Quitar foco</source>
        <translation>Interface: Take the focus away</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está habilitado?</source>
        <translation>Interface: Is it enabled?</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está visible?</source>
        <translation>Interface: Is it visible?</translation>
    </message>
    <message>
        <source>Interfaz: ¿Tiene foco?</source>
        <translation>Interface: Does it have the focus?</translation>
    </message>
    <message>
        <source>Interfaz: Recalcular</source>
        <translation>Interface: Calculate again</translation>
    </message>
    <message>
        <source>Interfaz: Procesar</source>
        <translation>Interface: Process</translation>
    </message>
    <message>
        <source>Interfaz: Aceptar</source>
        <translation>Interface: Accept</translation>
    </message>
    <message>
        <source>Interfaz: Cancelar</source>
        <translation>Interface: Cancel</translation>
    </message>
    <message>
        <source>Interfaz: Activar subcontrol del contenedor de formularios</source>
        <translation>Interface: Make a subcontrol of the form container current</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está activo el subcontrol del contenedor de formularios?</source>
        <translation>Interface: Is the subcontrol of the form container current?</translation>
    </message>
    <message>
        <source>Crear manejador de objeto</source>
        <translation>Create the handle of an object</translation>
    </message>
    <message>
        <source>Disparar objeto</source>
        <translation>Trigger an object</translation>
    </message>
    <message>
        <source>Get variable local de objeto</source>
        <translation>Get a local variable of an object</translation>
    </message>
    <message>
        <source>Set variable local de objeto</source>
        <translation>Set a local variable of an object</translation>
    </message>
    <message>
        <source>Añadir ficha al objeto</source>
        <translation>Add a record to the object</translation>
    </message>
    <message>
        <source>Añadir lista al objeto</source>
        <translation>Add a list to the object</translation>
    </message>
    <message>
        <source>Cesta: Enviar mensaje</source>
        <translation>Basket: Send a message</translation>
    </message>
    <message>
        <source>Puerto serie: Configurar dispositivo</source>
        <translation>Serial port: Set up the device</translation>
    </message>
    <message>
        <source>Puerto serie: Abrir</source>
        <translation>Serial port: Open</translation>
    </message>
    <message>
        <source>Puerto serie: Enviar</source>
        <translation>Serial port: Send</translation>
    </message>
    <message>
        <source>Puerto serie: Recibir</source>
        <translation>Serial port: Receive</translation>
    </message>
    <message>
        <source>Puerto serie: Cerrar</source>
        <translation>Serial port: Close</translation>
    </message>
    <message>
        <source>Interfaz: Establecer hoja de estilo CSS</source>
        <translation>Interface: Set the CSS style sheet</translation>
    </message>
    <message>
        <source>Pregunta</source>
        <translation>Ask</translation>
    </message>
    <message>
        <source>Interfaz: Formulario de alta</source>
        <translation>Interface: New record form</translation>
    </message>
    <message>
        <source>Interfaz: Formulario de baja</source>
        <translation>Interface: Deletion form</translation>
    </message>
    <message>
        <source>Interfaz: Formulario de modificación</source>
        <translation>Interface: Edit form</translation>
    </message>
    <message>
        <source>Añadir ficha a la lista</source>
        <translation>Add the record to the list</translation>
    </message>
    <message>
        <source>Interfaz: Obtener la multi-selección</source>
        <translation>Interface: Get the multiple selection</translation>
    </message>
    <message>
        <source>Interfaz: Limpiar la multi-selección</source>
        <translation>Interface: Clear the multiple selection</translation>
    </message>
    <message>
        <source>Interfaz: Añadir ficha a la multi-selección</source>
        <translation>Interface: Add the record to the multiple selection</translation>
    </message>
    <message>
        <source>Interfaz: Quitar ficha de la multi-selección</source>
        <translation>Interface: Take the record out of the multiple selection</translation>
    </message>
    <message>
        <source>Protocolo TCP: Terminar todos los servicios</source>
        <translation>TCP protocol: End all services</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar byte</source>
        <translation>TCP protocol: Send a byte</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir byte</source>
        <translation>TCP protocol: Receive a byte</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar entero 16 bits</source>
        <translation>TCP protocol: Send a 16-bit integer</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir entero 16 bits</source>
        <translation>TCP protocol: Receive a 16-bit integer</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar entero 32 bits</source>
        <translation>TCP protocol: Send a 32-bit integer</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir entero 32 bits</source>
        <translation>TCP protocol: Receive a 32-bit integer</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar entero 64 bits</source>
        <translation>TCP protocol: Send a 64-bit integer</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir entero 64 bits</source>
        <translation>TCP protocol: Receive a 64-bit integer</translation>
    </message>
    <message>
        <source>Salir de la aplicación</source>
        <translation>Exit the application</translation>
    </message>
    <message>
        <source>Interfaz: Ejecutar manejador de evento</source>
        <translation>Interface: Run an event handler</translation>
    </message>
    <message>
        <source>Cesta: Agregar a la lista en curso</source>
        <translation>Basket: Add to the current list</translation>
    </message>
    <message>
        <source>Cesta: Quitar de la lista en curso</source>
        <translation>Basket: Take out of the current list</translation>
    </message>
    <message>
        <source>Cesta: Cruzar la lista en curso</source>
        <translation>Basket: Intersect with the current list</translation>
    </message>
    <message>
        <source>Interfaz: Ejecutar acción</source>
        <translation>Interface: Run an action</translation>
    </message>
    <message>
        <source>Interfaz: Habilitar acción</source>
        <translation>Interface: Enable an action</translation>
    </message>
    <message>
        <source>Interfaz: Deshabilitar acción</source>
        <translation>Interface: Disable an action</translation>
    </message>
    <message>
        <source>Interfaz: Mostrar acción</source>
        <translation>Interface: Show an action</translation>
    </message>
    <message>
        <source>Interfaz: Ocultar acción</source>
        <translation>Interface: Hide an action</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está habilitada la acción?</source>
        <translation>Interface: Is the action enabled?</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está visible la acción?</source>
        <translation>Interface: Is the action visible?</translation>
    </message>
    <message>
        <source>Interfaz: Cambiar la vista del alternador</source>
        <translation>Interface: Change the view of the switcher</translation>
    </message>
    <message>
        <source>Interfaz: Habilitar el subcontrol del contenedor de formularios</source>
        <translation>Interface: Enable the subcontrol of the form container</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está habilitado el subcontrol del contenedor de formularios?</source>
        <translation>Interface: Is the subcontrol of the form container enabled?</translation>
    </message>
    <message>
        <source>Interfaz: Guardar la ficha en alta o modificación</source>
        <translation>Interface: Save the new or changed record</translation>
    </message>
    <message>
        <source>Interfaz: Obtener la ficha en edición de la rejilla</source>
        <translation>Interface: Get the record edited in the grid</translation>
    </message>
    <message>
        <source>Exportar informe a fichero</source>
        <translation>Export a report to a file</translation>
    </message>
    <message>
        <source>SDX: Recorrer carpetas del servidor</source>
        <translation>SDX: Loop over the folders of the server</translation>
    </message>
    <message>
        <source>SDX: Recorrer directorio del servidor</source>
        <translation>SDX: Loop over a folder of the server</translation>
    </message>
    <message>
        <source>Interfaz: ¿Es visible el dock?</source>
        <translation>Interface: Is the dock visible?</translation>
    </message>
    <message>
        <source>Interfaz: Mostrar el dock</source>
        <translation>Interface: Show the dock</translation>
    </message>
    <message>
        <source>Interfaz: Ocultar el dock</source>
        <translation>Interface: Hide the dock</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está el dock flotando?</source>
        <translation>Interface: Is the dock floating?</translation>
    </message>
    <message>
        <source>Interfaz: Set dock flotante</source>
        <translation>Interface: Make the dock float</translation>
    </message>
    <message>
        <source>Interfaz: Set dock features</source>
        <translation>Interface: Set the features of the dock</translation>
    </message>
    <message>
        <source>Interfaz: Establecer hoja de estilo CSS (filescript)</source>
        <translation>Interface: Set the CSS style sheet (file)</translation>
    </message>
    <message>
        <source>Script: Evaluar interprete (filescript) (Obsoleto)</source>
        <translation>Script: Evaluate interpreter (file) (obsolete)</translation>
    </message>
    <message>
        <source>Get ítem de variable local array de objeto</source>
        <translation>Get an item of a local array variable of an object</translation>
    </message>
    <message>
        <source>Set ítem de variable local array de objeto</source>
        <translation>Set an item of a local array variable of an object</translation>
    </message>
    <message>
        <source>Interfaz: Get variable local de vista de datos</source>
        <translation>Interface: Get a local variable of a data view</translation>
    </message>
    <message>
        <source>Interfaz: Set variable local de vista de datos</source>
        <translation>Interface: Set a local variable of a data view</translation>
    </message>
    <message>
        <source>Interfaz: Get ítem de variable local array de vista de datos</source>
        <translation>Interface: Get an item of a local array variable of a data view</translation>
    </message>
    <message>
        <source>Interfaz: Set ítem de variable local array de vista de datos</source>
        <translation>Interface: Set an item of a local array variable of a data view</translation>
    </message>
    <message>
        <source>Modificar campo solamente</source>
        <translation>Change just the field</translation>
    </message>
    <message>
        <source>Calcula campos dependientes</source>
        <translation>Calculate the dependent fields</translation>
    </message>
    <message>
        <source>Informe personalizable: Editar informe</source>
        <translation>Custom report: Edit</translation>
    </message>
    <message>
        <source>Informe personalizable: Imprimir informe</source>
        <translation>Custom report: Print</translation>
    </message>
    <message>
        <source>Informe personalizable: Exportar a fichero</source>
        <translation>Custom report: Export to a file</translation>
    </message>
    <message>
        <source>Informe personalizable: Previsualizar informe</source>
        <translation>Custom report: Preview</translation>
    </message>
    <message>
        <source>Informe personalizable: Exportar a fichero de texto</source>
        <translation>Custom report: Export to a text file</translation>
    </message>
    <message>
        <source>Cargar lista de índice complejo</source>
        <translation>Load the list of a complex index</translation>
    </message>
    <message>
        <source>Debug Mensaje</source>
        <translation>Debug message</translation>
    </message>
    <message>
        <source>Debug Assert</source>
        <translation>Debug assertion</translation>
    </message>
    <message>
        <source>Get información pantalla</source>
        <translation>Get information about the screen</translation>
    </message>
    <message>
        <source>Cambio de contraseña</source>
        <translation>Change of password</translation>
    </message>
    <message>
        <source>Interfaz: Activar teclado virtual</source>
        <translation>Interface: Turn the virtual keyboard on</translation>
    </message>
    <message>
        <source>Interfaz: Desactivar teclado virtual</source>
        <translation>Interface: Turn the virtual keyboard off</translation>
    </message>
    <message>
        <source>Interfaz: Mostrar teclado virtual</source>
        <translation>Interface: Show the virtual keyboard</translation>
    </message>
    <message>
        <source>Interfaz: Ocultar teclado virtual</source>
        <translation>Interface: Hide the virtual keyboard</translation>
    </message>
    <message>
        <source>Calcular fórmula sobre la lista</source>
        <translation>Calculate a formula over the list</translation>
    </message>
</context>
<context>
    <name>MapIntercomunicadorTipos</name>
    <message>
        <source>Servidor</source>
        <translation>Server</translation>
    </message>
    <message>
        <source>Cliente</source>
        <translation>Client</translation>
    </message>
</context>
<context>
    <name>MapLanzadorActionEstilos</name>
    <message>
        <source>Acción</source>
        <translation>Action</translation>
    </message>
    <message>
        <source>Menú</source>
        <translation>Menu</translation>
    </message>
    <message>
        <source>Menú en stock</source>
        <translation>Stock menu</translation>
    </message>
    <message>
        <source>Separador</source>
        <translation>Separator</translation>
    </message>
</context>
<context>
    <name>MapLanzadorActionMenusStock</name>
    <message>
        <source>Ficha</source>
        <translation>Record</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>List</translation>
    </message>
    <message>
        <source>Navegante</source>
        <translation>Navigator</translation>
    </message>
    <message>
        <source>Ventana</source>
        <translation>Window</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>View</translation>
    </message>
    <message>
        <source>Personalizar</source>
        <translation>Customize</translation>
    </message>
    <message>
        <source>Estilo</source>
        <translation>Style</translation>
    </message>
    <message>
        <source>Idioma</source>
        <translation>Language</translation>
    </message>
    <message>
        <source>Barra de herramientas</source>
        <translation>Toolbar</translation>
    </message>
    <message>
        <source>Vistas alternativas</source>
        <translation>Alternative views</translation>
    </message>
    <message>
        <source>Cestas</source>
        <translation>Baskets</translation>
    </message>
    <message>
        <source>Lista extendida</source>
        <translation>Extended list</translation>
    </message>
</context>
<context>
    <name>MapListViewModes</name>
    <message>
        <source>Lista</source>
        <translation>List</translation>
    </message>
    <message>
        <source>Iconos</source>
        <translation>Icons</translation>
    </message>
</context>
<context>
    <name>MapMarcoModosArranque</name>
    <message>
        <source>Tab</source>
        <translation>Tabs</translation>
    </message>
    <message>
        <source>MDI</source>
        <translation>MDI</translation>
    </message>
    <message>
        <source>SDI</source>
        <translation>SDI</translation>
    </message>
</context>
<context>
    <name>MapMenuEstilos</name>
    <message>
        <source>Icono y texto</source>
        <translation>Icon and text</translation>
    </message>
    <message>
        <source>Icono</source>
        <translation>Icon</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
</context>
<context>
    <name>MapModoValidarEnlazado</name>
    <message>
        <source>No validar</source>
        <translation>Don&apos;t check</translation>
    </message>
    <message>
        <source>Validar permitiendo vacío</source>
        <translation>Check, may be empty</translation>
    </message>
    <message>
        <source>Validar no permitiendo vacío</source>
        <translation>Check, can&apos;t be empty</translation>
    </message>
</context>
<context>
    <name>MapMultiVistaModos</name>
    <message>
        <source>MultiObjeto</source>
        <translation>Several objects</translation>
    </message>
    <message>
        <source>Arbol</source>
        <translation>Tree</translation>
    </message>
    <message>
        <source>Wizard</source>
        <translation>Wizard</translation>
    </message>
</context>
<context>
    <name>MapMultipanelModos</name>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Multipartir</source>
        <translation>Split into several</translation>
    </message>
</context>
<context>
    <name>MapParteIndiceConversiones</name>
    <message>
        <source>Ninguna</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Número</source>
        <translation>Number</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>Time</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>Date and time</translation>
    </message>
    <message>
        <source>Alfa 256</source>
        <translation>Alfa 256</translation>
    </message>
    <message>
        <source>Alfa 128</source>
        <translation>Alfa 128</translation>
    </message>
    <message>
        <source>Alfa 64</source>
        <translation>Alfa 64</translation>
    </message>
    <message>
        <source>Alfa 40</source>
        <translation>Alfa 40</translation>
    </message>
</context>
<context>
    <name>MapParteIndiceModos</name>
    <message>
        <source>Campo completo</source>
        <translation>Whole field</translation>
    </message>
    <message>
        <source>Campo porción</source>
        <translation>Part of a field</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>Formula</translation>
    </message>
</context>
<context>
    <name>MapQMLResizeModes</name>
    <message>
        <source>Original QML</source>
        <translation>QML original</translation>
    </message>
    <message>
        <source>Expandir/Contraer</source>
        <translation>Stretch/Shrink</translation>
    </message>
</context>
<context>
    <name>MapRejillaModosVerCabeceras</name>
    <message>
        <source>Horizontal y vertical</source>
        <translation>Horizontal and vertical</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Ninguna</source>
        <translation>None</translation>
    </message>
</context>
<context>
    <name>MapSeccionInforme</name>
    <message>
        <source>%1 (%2)</source>
        <translation>%1 (%2)</translation>
    </message>
</context>
<context>
    <name>MapSeccionInformeTipos</name>
    <message>
        <source>Cabecera de informe</source>
        <translation>Report header</translation>
    </message>
    <message>
        <source>Cabecera de página</source>
        <translation>Page header</translation>
    </message>
    <message>
        <source>Cabecera de agrupamiento</source>
        <translation>Group header</translation>
    </message>
    <message>
        <source>Detalle</source>
        <translation>Detail</translation>
    </message>
    <message>
        <source>Pie de agrupamiento</source>
        <translation>Group footer</translation>
    </message>
    <message>
        <source>Pie de página</source>
        <translation>Page footer</translation>
    </message>
    <message>
        <source>Pie de informe</source>
        <translation>Report footer</translation>
    </message>
</context>
<context>
    <name>MapSerieModosVisibilidadEtiquetas</name>
    <message>
        <source>Centrado</source>
        <translation>Centered</translation>
    </message>
    <message>
        <source>Dentro (arriba/horizontal)</source>
        <translation>Inside (top/horizontal)</translation>
    </message>
    <message>
        <source>Dentro (abajo/tangencial)</source>
        <translation>Inside (bottom/tangential)</translation>
    </message>
    <message>
        <source>Fuera</source>
        <translation>Outside</translation>
    </message>
</context>
<context>
    <name>MapSerieTiposCategoria</name>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>Numeric</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>Date and time</translation>
    </message>
</context>
<context>
    <name>MapSerieTiposSerie</name>
    <message>
        <source>Líneas</source>
        <translation>Lines</translation>
    </message>
    <message>
        <source>Áreas</source>
        <translation>Areas</translation>
    </message>
    <message>
        <source>Barras verticales</source>
        <translation>Vertical bars</translation>
    </message>
    <message>
        <source>Barras apiladas verticales</source>
        <translation>Stacked vertical bars</translation>
    </message>
    <message>
        <source>Barras porcentuales verticales</source>
        <translation>Percentage vertical bars</translation>
    </message>
    <message>
        <source>Barras horizontales</source>
        <translation>Horizontal bars</translation>
    </message>
    <message>
        <source>Barras apiladas horizontales</source>
        <translation>Stacked horizontal bars</translation>
    </message>
    <message>
        <source>Barras porcentuales horizontales</source>
        <translation>Percentage horizontal bars</translation>
    </message>
    <message>
        <source>Tartas</source>
        <translation>Pie</translation>
    </message>
    <message>
        <source>Puntos</source>
        <translation>Dots</translation>
    </message>
    <message>
        <source>Curvas</source>
        <translation>Curves</translation>
    </message>
    <message>
        <source>Cajas</source>
        <translation>Box plot</translation>
    </message>
</context>
<context>
    <name>MapTablaEstatica</name>
    <message>
        <source>Icono</source>
        <translation>Icon</translation>
    </message>
</context>
<context>
    <name>MapTablaResidencias</name>
    <message>
        <source>Disco</source>
        <translation>Disk</translation>
    </message>
    <message>
        <source>Memoria</source>
        <translation>Memory</translation>
    </message>
</context>
<context>
    <name>MapTablaTipos</name>
    <message>
        <source>Maestro</source>
        <translation>Master</translation>
    </message>
    <message>
        <source>Histórico</source>
        <translation>History</translation>
    </message>
    <message>
        <source>Sub-Maestro</source>
        <translation>Submaster</translation>
    </message>
    <message>
        <source>Maestro con clave arbolada</source>
        <translation>Master with a tree key</translation>
    </message>
    <message>
        <source>Maestro de extensión</source>
        <translation>Extension master</translation>
    </message>
</context>
<context>
    <name>MapTipoBotonesSpinBox</name>
    <message>
        <source>Arriba/abajo</source>
        <translation>Up/Down</translation>
    </message>
    <message>
        <source>Según estilo</source>
        <translation>As the style says</translation>
    </message>
    <message>
        <source>Ocultos</source>
        <translation>Hidden</translation>
    </message>
</context>
<context>
    <name>MapTiposFormatoNumerico</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>Local</translation>
    </message>
    <message>
        <source>Moneda</source>
        <translation>Currency</translation>
    </message>
</context>
<context>
    <name>MapTiposLayout</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Grid</source>
        <translation>Grid</translation>
    </message>
</context>
<context>
    <name>MapTiposMenuContexto</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Por defecto</source>
        <translation>Default</translation>
    </message>
    <message>
        <source>Personalizado</source>
        <translation>Custom</translation>
    </message>
</context>
<context>
    <name>MapTitanColEditorFocusPolicy</name>
    <message>
        <source>ClickNoFocused</source>
        <translation>ClickNoFocused</translation>
    </message>
    <message>
        <source>ClickFocused</source>
        <translation>ClickFocused</translation>
    </message>
    <message>
        <source>MousePressNoFocused</source>
        <translation>MousePressNoFocused</translation>
    </message>
    <message>
        <source>MousePressFocused</source>
        <translation>MousePressFocused</translation>
    </message>
    <message>
        <source>DblClickNoFocused</source>
        <translation>DblClickNoFocused</translation>
    </message>
    <message>
        <source>DblClickFocused</source>
        <translation>DblClickFocused</translation>
    </message>
    <message>
        <source>KeyboardFocus</source>
        <translation>KeyboardFocus</translation>
    </message>
    <message>
        <source>KeyPress</source>
        <translation>KeyPress</translation>
    </message>
    <message>
        <source>Enter</source>
        <translation>Enter</translation>
    </message>
    <message>
        <source>KeyPress_F2</source>
        <translation>KeyPress_F2</translation>
    </message>
    <message>
        <source>EatingKeyEvents</source>
        <translation>EatingKeyEvents</translation>
    </message>
    <message>
        <source>EatingMouseEvents</source>
        <translation>EatingMouseEvents</translation>
    </message>
</context>
<context>
    <name>MapTitanColEditores</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Automatic</translation>
    </message>
    <message>
        <source>String</source>
        <translation>String</translation>
    </message>
    <message>
        <source>Memo</source>
        <translation>Memo</translation>
    </message>
    <message>
        <source>ComboBoxBlob</source>
        <translation>ComboBoxBlob</translation>
    </message>
    <message>
        <source>Numeric</source>
        <translation>Numeric</translation>
    </message>
    <message>
        <source>CheckBox</source>
        <translation>CheckBox</translation>
    </message>
    <message>
        <source>ComboBox</source>
        <translation>ComboBox</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>Table</translation>
    </message>
    <message>
        <source>DateTime</source>
        <translation>DateTime</translation>
    </message>
    <message>
        <source>Time</source>
        <translation>Time</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Picture</source>
        <translation>Picture</translation>
    </message>
    <message>
        <source>ComboBoxPicture</source>
        <translation>ComboBoxPicture</translation>
    </message>
    <message>
        <source>Manómetro</source>
        <translation>Gauge</translation>
    </message>
    <message>
        <source>Reloj</source>
        <translation>Clock</translation>
    </message>
    <message>
        <source>Barra de progreso</source>
        <translation>Progress bar</translation>
    </message>
    <message>
        <source>Slider</source>
        <translation>Slider</translation>
    </message>
    <message>
        <source>Vista de datos</source>
        <translation>Data view</translation>
    </message>
</context>
<context>
    <name>MapTitanColFixedKinds</name>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
</context>
<context>
    <name>MapTitanColIconApperance</name>
    <message>
        <source>Invisible</source>
        <translation>Invisible</translation>
    </message>
    <message>
        <source>Solo</source>
        <translation>Alone</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
</context>
<context>
    <name>MapTitanColSummaryTypes</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>Sum</translation>
    </message>
    <message>
        <source>Menor</source>
        <translation>Minimum</translation>
    </message>
    <message>
        <source>Mayor</source>
        <translation>Maximum</translation>
    </message>
    <message>
        <source>Nº fichas</source>
        <translation>Number of records</translation>
    </message>
    <message>
        <source>Porcentaje</source>
        <translation>Percentage</translation>
    </message>
</context>
<context>
    <name>MapTitanGridGridLineStyle</name>
    <message>
        <source>Ninguna</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Ambas</source>
        <translation>Both</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>Vertical</translation>
    </message>
</context>
<context>
    <name>MapTitanGridGroupRowStyle</name>
    <message>
        <source>Estandar</source>
        <translation>Standard</translation>
    </message>
    <message>
        <source>Office 11</source>
        <translation>Office 11</translation>
    </message>
</context>
<context>
    <name>MapToolbarEstilos</name>
    <message>
        <source>Icono y texto debajo</source>
        <translation>Icon and text below</translation>
    </message>
    <message>
        <source>Icono y texto al lado</source>
        <translation>Icon and text beside</translation>
    </message>
    <message>
        <source>Icono</source>
        <translation>Icon</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
</context>
<context>
    <name>MapToolbarSizeIconos</name>
    <message>
        <source>Pequeño</source>
        <translation>Small</translation>
    </message>
    <message>
        <source>Mediano</source>
        <translation>Medium</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>Large</translation>
    </message>
</context>
<context>
    <name>MapTriggerTipos</name>
    <message>
        <source>Alta: Anterior a un alta de ficha</source>
        <translation>New: Before a new record</translation>
    </message>
    <message>
        <source>Alta: Interno a un alta de ficha</source>
        <translation>New: During a new record</translation>
    </message>
    <message>
        <source>Alta: Posterior a un alta de ficha</source>
        <translation>New: After a new record</translation>
    </message>
    <message>
        <source>Modificación: Anterior a una modificación de ficha</source>
        <translation>Change: Before a record changes</translation>
    </message>
    <message>
        <source>Modificación: Interno a una modificación de ficha</source>
        <translation>Change: While a record changes</translation>
    </message>
    <message>
        <source>Modificación: Posterior a una modificación de ficha</source>
        <translation>Change: After a record has changed</translation>
    </message>
    <message>
        <source>Baja: Anterior a una baja de ficha</source>
        <translation>Delete: Before a record is deleted</translation>
    </message>
    <message>
        <source>Baja: Interno a una baja de ficha</source>
        <translation>Delete: While a record is deleted</translation>
    </message>
    <message>
        <source>Baja: Posterior a una baja de ficha</source>
        <translation>Delete: After a record is deleted</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
</context>
<context>
    <name>MapVariablePersistencias</name>
    <message>
        <source>Disco</source>
        <translation>Disk</translation>
    </message>
    <message>
        <source>Memoria</source>
        <translation>Memory</translation>
    </message>
</context>
<context>
    <name>MapVariableTipos</name>
    <message>
        <source>Alfabético</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>Numeric</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>Time</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>Date and time</translation>
    </message>
    <message>
        <source>Booleano</source>
        <translation>Boolean</translation>
    </message>
</context>
<context>
    <name>ParametrosFormula</name>
    <message>
        <source>agrupar</source>
        <translation>grouping</translation>
    </message>
    <message>
        <source>algoritmo</source>
        <translation>algorithm</translation>
    </message>
    <message>
        <source>antes</source>
        <translation>before</translation>
    </message>
    <message>
        <source>azul</source>
        <translation>blue</translation>
    </message>
    <message>
        <source>año</source>
        <translation>year</translation>
    </message>
    <message>
        <source>años</source>
        <translation>years</translation>
    </message>
    <message>
        <source>base</source>
        <translation>base</translation>
    </message>
    <message>
        <source>buscado</source>
        <translation>sought</translation>
    </message>
    <message>
        <source>campo</source>
        <translation>field</translation>
    </message>
    <message>
        <source>capital</source>
        <translation>principal</translation>
    </message>
    <message>
        <source>caracteres</source>
        <translation>characters</translation>
    </message>
    <message>
        <source>carácter</source>
        <translation>character</translation>
    </message>
    <message>
        <source>caso</source>
        <translation>case</translation>
    </message>
    <message>
        <source>color</source>
        <translation>color</translation>
    </message>
    <message>
        <source>comienzo</source>
        <translation>prefix</translation>
    </message>
    <message>
        <source>condición</source>
        <translation>condition</translation>
    </message>
    <message>
        <source>coste</source>
        <translation>cost</translation>
    </message>
    <message>
        <source>código</source>
        <translation>code</translation>
    </message>
    <message>
        <source>decimales</source>
        <translation>decimals</translation>
    </message>
    <message>
        <source>desde</source>
        <translation>from</translation>
    </message>
    <message>
        <source>después</source>
        <translation>after</translation>
    </message>
    <message>
        <source>directorio</source>
        <translation>folder</translation>
    </message>
    <message>
        <source>dividendo</source>
        <translation>dividend</translation>
    </message>
    <message>
        <source>divisor</source>
        <translation>divisor</translation>
    </message>
    <message>
        <source>día</source>
        <translation>day</translation>
    </message>
    <message>
        <source>días</source>
        <translation>days</translation>
    </message>
    <message>
        <source>exponente</source>
        <translation>exponent</translation>
    </message>
    <message>
        <source>fecha</source>
        <translation>date</translation>
    </message>
    <message>
        <source>final</source>
        <translation>suffix</translation>
    </message>
    <message>
        <source>flujo</source>
        <translation>cashFlow</translation>
    </message>
    <message>
        <source>formato</source>
        <translation>format</translation>
    </message>
    <message>
        <source>grados</source>
        <translation>degrees</translation>
    </message>
    <message>
        <source>hasta</source>
        <translation>to</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>time</translation>
    </message>
    <message>
        <source>html</source>
        <translation>html</translation>
    </message>
    <message>
        <source>idioma</source>
        <translation>language</translation>
    </message>
    <message>
        <source>juego</source>
        <translation>charset</translation>
    </message>
    <message>
        <source>longitud</source>
        <translation>length</translation>
    </message>
    <message>
        <source>mes</source>
        <translation>month</translation>
    </message>
    <message>
        <source>meses</source>
        <translation>months</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>minute</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>minutes</translation>
    </message>
    <message>
        <source>máximo</source>
        <translation>maximum</translation>
    </message>
    <message>
        <source>mínimo</source>
        <translation>minimum</translation>
    </message>
    <message>
        <source>múltiplo</source>
        <translation>multiple</translation>
    </message>
    <message>
        <source>nombre</source>
        <translation>name</translation>
    </message>
    <message>
        <source>nuevo</source>
        <translation>newText</translation>
    </message>
    <message>
        <source>número</source>
        <translation>number</translation>
    </message>
    <message>
        <source>parte</source>
        <translation>part</translation>
    </message>
    <message>
        <source>patrón</source>
        <translation>pattern</translation>
    </message>
    <message>
        <source>país</source>
        <translation>country</translation>
    </message>
    <message>
        <source>periodos</source>
        <translation>periods</translation>
    </message>
    <message>
        <source>porcentaje</source>
        <translation>percentage</translation>
    </message>
    <message>
        <source>posición</source>
        <translation>position</translation>
    </message>
    <message>
        <source>radianes</source>
        <translation>radians</translation>
    </message>
    <message>
        <source>relleno</source>
        <translation>padding</translation>
    </message>
    <message>
        <source>residual</source>
        <translation>salvage</translation>
    </message>
    <message>
        <source>resultado</source>
        <translation>result</translation>
    </message>
    <message>
        <source>rojo</source>
        <translation>red</translation>
    </message>
    <message>
        <source>segundo</source>
        <translation>second</translation>
    </message>
    <message>
        <source>segundos</source>
        <translation>seconds</translation>
    </message>
    <message>
        <source>senda</source>
        <translation>path</translation>
    </message>
    <message>
        <source>separador</source>
        <translation>separator</translation>
    </message>
    <message>
        <source>texto</source>
        <translation>text</translation>
    </message>
    <message>
        <source>tiempo</source>
        <translation>dateTime</translation>
    </message>
    <message>
        <source>total</source>
        <translation>total</translation>
    </message>
    <message>
        <source>valor</source>
        <translation>value</translation>
    </message>
    <message>
        <source>variable</source>
        <translation>variable</translation>
    </message>
    <message>
        <source>veces</source>
        <translation>times</translation>
    </message>
    <message>
        <source>verde</source>
        <translation>green</translation>
    </message>
    <message>
        <source>x</source>
        <translation>x</translation>
    </message>
    <message>
        <source>y</source>
        <translation>y</translation>
    </message>
    <message>
        <source>servidor</source>
        <translation>server</translation>
    </message>
    <message>
        <source>usuario</source>
        <translation>user</translation>
    </message>
    <message>
        <source>contraseña</source>
        <translation>password</translation>
    </message>
</context>
<context>
    <name>QObject</name>
    <message>
        <source>Se han corregido diferencias con sus maestros en los campos
%1</source>
        <translation>Differences from their masters were mended in the fields
%1</translation>
    </message>
    <message>
        <source>proyecto de datos</source>
        <translation>data project</translation>
    </message>
    <message>
        <source>proyecto de aplicación</source>
        <translation>application project</translation>
    </message>
    <message>
        <source>El %1 %2 ha sido modificado.
¿Desea guardar los cambios?</source>
        <translation>The %1 %2 has been changed.
Do you want to save the changes?</translation>
    </message>
    <message>
        <source>No se puede añadir solución %1</source>
        <translation>The solution %1 can&apos;t be added</translation>
    </message>
    <message>
        <source>Principal</source>
        <translation>Main</translation>
    </message>
    <message>
        <source>%1:	%2</source>
        <translation>%1:	%2</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Error de comunicación con %1. Operación: %2</source>
        <translation>Error communicating with %1. Operation: %2</translation>
    </message>
    <message>
        <source>Errores:

</source>
        <translation>Errors:

</translation>
    </message>
    <message>
        <source>Solución inexistente</source>
        <translation>No such solution</translation>
    </message>
    <message>
        <source>No se ha podido crear el directorio temporal %1</source>
        <translation>The temporary folder %1 could not be made</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Generando instalación</source>
        <translation>Building the installation</translation>
    </message>
    <message>
        <source>Información básica y recursos</source>
        <translation>Basic information and resources</translation>
    </message>
    <message>
        <source>Solución</source>
        <translation>Solution</translation>
    </message>
    <message>
        <source>Cancelado por el usuario</source>
        <translation>Canceled by the user</translation>
    </message>
    <message>
        <source>Información base: Verifique la existencia y los permisos de acceso del fichero de configuración de la instalación.</source>
        <translation>Basic information: check that the installation&apos;s configuration file exists and may be read.</translation>
    </message>
    <message>
        <source>Logo: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>Logo: %1 not added. Check that the file exists and may be read.</translation>
    </message>
    <message>
        <source>Banner: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>Banner: %1 not added. Check that the file exists and may be read.</translation>
    </message>
    <message>
        <source>Licencia: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>License: %1 not added. Check that the file exists and may be read.</translation>
    </message>
    <message>
        <source>No se ha podido leer la lista de proyectos de %1</source>
        <translation>The list of projects of %1 could not be read</translation>
    </message>
    <message>
        <source>Proyecto: %1 no agregado. Verifique la existencia y los permisos del fichero correspondiente al proyecto y también de sus adjuntos en la carpeta de la solución.</source>
        <translation>Project: %1 not added. Check that its file and its attached files exist in the solution&apos;s folder and may be read.</translation>
    </message>
    <message>
        <source>Ficheros de datos</source>
        <translation>Data files</translation>
    </message>
    <message>
        <source>Fichero de datos: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero correspondiente.</source>
        <translation>Data file: %1 not added. Check that the file exists and may be read.</translation>
    </message>
    <message>
        <source>Normal (en curso)</source>
        <translation>Normal (running)</translation>
    </message>
    <message>
        <source>Reiniciada (en curso)</source>
        <translation>Restarted (running)</translation>
    </message>
    <message>
        <source>Finalizada OK</source>
        <translation>Ended OK</translation>
    </message>
    <message>
        <source>Abortada</source>
        <translation>Aborted</translation>
    </message>
    <message>
        <source>Deshaciendo</source>
        <translation>Being undone</translation>
    </message>
    <message>
        <source>Usuario inexistente</source>
        <translation>No such user</translation>
    </message>
    <message>
        <source>Usuario con enganches</source>
        <translation>The user has sessions</translation>
    </message>
    <message>
        <source>Error en la comunicación con el servidor</source>
        <translation>Error communicating with the server</translation>
    </message>
    <message>
        <source>Comando krtl desconocido</source>
        <translation>Unknown krtl command</translation>
    </message>
    <message>
        <source>Usuario/contraseña no válidos</source>
        <translation>Wrong user or password</translation>
    </message>
    <message>
        <source>Ya existe el fichero o directorio</source>
        <translation>The file or folder already exists</translation>
    </message>
    <message>
        <source>Fichero o directorio inexistente</source>
        <translation>No such file or folder</translation>
    </message>
    <message>
        <source>Error en enganche</source>
        <translation>Session error</translation>
    </message>
    <message>
        <source>Usuario no autorizado</source>
        <translation>The user is not authorized</translation>
    </message>
    <message>
        <source>El servidor no ha podido realizar la operación</source>
        <translation>The server could not carry out the operation</translation>
    </message>
    <message>
        <source>Error: el directorio tiene instancias de datos en ejecución</source>
        <translation>Error: data instances are running in the folder</translation>
    </message>
    <message>
        <source>Error: el fichero tiene instancias de datos en ejecución</source>
        <translation>Error: data instances are running on the file</translation>
    </message>
    <message>
        <source>Imposible abrir el fichero</source>
        <translation>The file can&apos;t be opened</translation>
    </message>
    <message>
        <source>No se puede leer el fichero</source>
        <translation>The file can&apos;t be read</translation>
    </message>
    <message>
        <source>Error %1</source>
        <translation>Error %1</translation>
    </message>
    <message>
        <source>Tarea inexistente</source>
        <translation>No such task</translation>
    </message>
    <message>
        <source>Función: %1. Error %2: %3</source>
        <translation>Operation: %1. Error %2: %3</translation>
    </message>
    <message>
        <source>¡Atención! El enganche con el servidor ya no es válido</source>
        <translation>The session with the server is no longer valid</translation>
    </message>
    <message>
        <source>%1. Función: %2. Error %3: %4</source>
        <translation>%1. Operation: %2. Error %3: %4</translation>
    </message>
    <message>
        <source>Quorn</source>
        <translation>Quorn</translation>
    </message>
    <message>
        <source>Drafton</source>
        <translation>Drafton</translation>
    </message>
    <message>
        <source>Coursel</source>
        <translation>Coursel</translation>
    </message>
    <message>
        <source>Disco</source>
        <translation>Disk</translation>
    </message>
    <message>
        <source>El enganche tiene tareas en curso</source>
        <translation>The session has running tasks</translation>
    </message>
</context>
<context>
    <name>VByteArray</name>
    <message>
        <source>Índice o longitud fuera de los límites de un VByteArray</source>
        <translation>Index or length beyond the limits of a VByteArray</translation>
    </message>
</context>
<context>
    <name>VCBankItem</name>
    <message>
        <source>Nombre no válido en el banco de ficheros: %1</source>
        <translation>Not a valid name in the file bank: %1</translation>
    </message>
</context>
<context>
    <name>VCCalculador</name>
    <message>
        <source>Indica si el texto pertenece a un juego de caracteres Alfa</source>
        <translation>Whether the text belongs to an Alfa character set</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 40</source>
        <translation>Code of a character in Alfa 40</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 64</source>
        <translation>Code of a character in Alfa 64</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 128</source>
        <translation>Code of a character in Alfa 128</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 256</source>
        <translation>Code of a character in Alfa 256</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 40</source>
        <translation>Character of an Alfa 40 code</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 64</source>
        <translation>Character of an Alfa 64 code</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 128</source>
        <translation>Character of an Alfa 128 code</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 256</source>
        <translation>Character of an Alfa 256 code</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 40</source>
        <translation>Fits a text to Alfa 40</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 64</source>
        <translation>Fits a text to Alfa 64</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 128</source>
        <translation>Fits a text to Alfa 128</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 256</source>
        <translation>Fits a text to Alfa 256</translation>
    </message>
    <message>
        <source>Devuelve el texto sin etiquetas HTML</source>
        <translation>The text without HTML tags</translation>
    </message>
    <message>
        <source>Convierte un texto en HTML</source>
        <translation>Converts a text to HTML</translation>
    </message>
    <message>
        <source>Código Unicode del primer carácter</source>
        <translation>Unicode code of the first character</translation>
    </message>
    <message>
        <source>Carácter de un código Unicode</source>
        <translation>Character of a Unicode code</translation>
    </message>
    <message>
        <source>Codifica un texto en Base64</source>
        <translation>Encodes a text in Base64</translation>
    </message>
    <message>
        <source>Descodifica un texto en Base64</source>
        <translation>Decodes a text from Base64</translation>
    </message>
    <message>
        <source>Codifica un texto para una URL</source>
        <translation>Encodes a text for a URL</translation>
    </message>
    <message>
        <source>Descodifica un texto de una URL</source>
        <translation>Decodes a text from a URL</translation>
    </message>
    <message>
        <source>Resumen criptográfico de un texto</source>
        <translation>Cryptographic digest of a text</translation>
    </message>
    <message>
        <source>Dígito de control EAN de un código</source>
        <translation>EAN check digit of a code</translation>
    </message>
    <message>
        <source>Color de sus tres componentes</source>
        <translation>Color made from its three components</translation>
    </message>
    <message>
        <source>Componente roja de un color</source>
        <translation>Red component of a color</translation>
    </message>
    <message>
        <source>Componente verde de un color</source>
        <translation>Green component of a color</translation>
    </message>
    <message>
        <source>Componente azul de un color</source>
        <translation>Blue component of a color</translation>
    </message>
    <message>
        <source>Aclara un color</source>
        <translation>Makes a color lighter</translation>
    </message>
    <message>
        <source>Oscurece un color</source>
        <translation>Makes a color darker</translation>
    </message>
    <message>
        <source>Mezcla dos colores</source>
        <translation>Mixes two colors</translation>
    </message>
    <message>
        <source>Blanco o negro, el que mejor se lee sobre un color</source>
        <translation>White or black, whichever is easier to read on a color</translation>
    </message>
    <message>
        <source>Indica si un texto nombra un color</source>
        <translation>Whether a text names a color</translation>
    </message>
    <message>
        <source>Convierte en número</source>
        <translation>Converts to a number</translation>
    </message>
    <message>
        <source>Convierte en texto</source>
        <translation>Converts to a text</translation>
    </message>
    <message>
        <source>Convierte en fecha</source>
        <translation>Converts to a date</translation>
    </message>
    <message>
        <source>Convierte en hora</source>
        <translation>Converts to a time</translation>
    </message>
    <message>
        <source>Convierte en fecha y hora</source>
        <translation>Converts to a date and time</translation>
    </message>
    <message>
        <source>Número con decimales fijos</source>
        <translation>Number with fixed decimals</translation>
    </message>
    <message>
        <source>Número de un texto escrito en el idioma en curso</source>
        <translation>Number of a text written in the current language</translation>
    </message>
    <message>
        <source>Fecha con un formato</source>
        <translation>Date in a format</translation>
    </message>
    <message>
        <source>Hora con un formato</source>
        <translation>Time in a format</translation>
    </message>
    <message>
        <source>Fecha y hora con un formato</source>
        <translation>Date and time in a format</translation>
    </message>
    <message>
        <source>Fecha de un texto con un formato</source>
        <translation>Date of a text in a format</translation>
    </message>
    <message>
        <source>Fecha y hora de un texto con un formato</source>
        <translation>Date and time of a text in a format</translation>
    </message>
    <message>
        <source>Número entero escrito en otra base</source>
        <translation>Integer written in another base</translation>
    </message>
    <message>
        <source>Número entero leído en otra base</source>
        <translation>Integer read in another base</translation>
    </message>
    <message>
        <source>Tipo de un valor</source>
        <translation>Type of a value</translation>
    </message>
    <message>
        <source>Suma de los valores</source>
        <translation>Sum of the values</translation>
    </message>
    <message>
        <source>Producto de los valores</source>
        <translation>Product of the values</translation>
    </message>
    <message>
        <source>Media de los valores</source>
        <translation>Average of the values</translation>
    </message>
    <message>
        <source>Mediana de los valores</source>
        <translation>Median of the values</translation>
    </message>
    <message>
        <source>Mayor de los valores</source>
        <translation>Greatest of the values</translation>
    </message>
    <message>
        <source>Menor de los valores</source>
        <translation>Least of the values</translation>
    </message>
    <message>
        <source>Diferencia entre el mayor y el menor</source>
        <translation>Difference between the greatest and the least</translation>
    </message>
    <message>
        <source>Número de valores no vacíos</source>
        <translation>Number of values that are not empty</translation>
    </message>
    <message>
        <source>Varianza de los valores</source>
        <translation>Variance of the values</translation>
    </message>
    <message>
        <source>Desviación típica de los valores</source>
        <translation>Standard deviation of the values</translation>
    </message>
    <message>
        <source>Tanto por ciento de una cantidad</source>
        <translation>Percentage of an amount</translation>
    </message>
    <message>
        <source>Aumenta una cantidad en un tanto por ciento</source>
        <translation>Increases an amount by a percentage</translation>
    </message>
    <message>
        <source>Disminuye una cantidad en un tanto por ciento</source>
        <translation>Decreases an amount by a percentage</translation>
    </message>
    <message>
        <source>Tanto por ciento que una parte es del total</source>
        <translation>Percentage that a part is of the whole</translation>
    </message>
    <message>
        <source>Variación en tanto por ciento</source>
        <translation>Change as a percentage</translation>
    </message>
    <message>
        <source>Base de un total con impuesto incluido</source>
        <translation>Net amount of a total that includes a tax</translation>
    </message>
    <message>
        <source>Interés simple</source>
        <translation>Simple interest</translation>
    </message>
    <message>
        <source>Interés compuesto</source>
        <translation>Compound interest</translation>
    </message>
    <message>
        <source>Valor actual de un valor futuro</source>
        <translation>Present value of a future value</translation>
    </message>
    <message>
        <source>Cuota constante de un préstamo</source>
        <translation>Constant instalment of a loan</translation>
    </message>
    <message>
        <source>Valor actual neto de unos flujos</source>
        <translation>Net present value of a series of payments</translation>
    </message>
    <message>
        <source>Cuota de amortización lineal</source>
        <translation>Instalment of a straight-line depreciation</translation>
    </message>
    <message>
        <source>Fecha de hoy</source>
        <translation>Today&apos;s date</translation>
    </message>
    <message>
        <source>Fecha de un año, un mes y un día</source>
        <translation>Date made from a year, a month and a day</translation>
    </message>
    <message>
        <source>Año de una fecha</source>
        <translation>Year of a date</translation>
    </message>
    <message>
        <source>Mes de una fecha</source>
        <translation>Month of a date</translation>
    </message>
    <message>
        <source>Día del mes de una fecha</source>
        <translation>Day of the month of a date</translation>
    </message>
    <message>
        <source>Día de la semana</source>
        <translation>Day of the week</translation>
    </message>
    <message>
        <source>Día del año</source>
        <translation>Day of the year</translation>
    </message>
    <message>
        <source>Semana del año</source>
        <translation>Week of the year</translation>
    </message>
    <message>
        <source>Año al que pertenece la semana</source>
        <translation>Year to which the week belongs</translation>
    </message>
    <message>
        <source>Trimestre</source>
        <translation>Quarter</translation>
    </message>
    <message>
        <source>Número de días del mes</source>
        <translation>Number of days of the month</translation>
    </message>
    <message>
        <source>Indica si un año es bisiesto</source>
        <translation>Whether a year is a leap year</translation>
    </message>
    <message>
        <source>Suma días a una fecha</source>
        <translation>Adds days to a date</translation>
    </message>
    <message>
        <source>Suma meses a una fecha</source>
        <translation>Adds months to a date</translation>
    </message>
    <message>
        <source>Suma años a una fecha</source>
        <translation>Adds years to a date</translation>
    </message>
    <message>
        <source>Días entre dos fechas</source>
        <translation>Days between two dates</translation>
    </message>
    <message>
        <source>Meses completos entre dos fechas</source>
        <translation>Whole months between two dates</translation>
    </message>
    <message>
        <source>Años completos entre dos fechas</source>
        <translation>Whole years between two dates</translation>
    </message>
    <message>
        <source>Primer día del mes</source>
        <translation>First day of the month</translation>
    </message>
    <message>
        <source>Último día del mes</source>
        <translation>Last day of the month</translation>
    </message>
    <message>
        <source>Días laborables entre dos fechas</source>
        <translation>Working days between two dates</translation>
    </message>
    <message>
        <source>Suma días laborables a una fecha</source>
        <translation>Adds working days to a date</translation>
    </message>
    <message>
        <source>Lunes de la semana</source>
        <translation>Monday of the week</translation>
    </message>
    <message>
        <source>Nombre del día de la semana</source>
        <translation>Name of the day of the week</translation>
    </message>
    <message>
        <source>Nombre del mes</source>
        <translation>Name of the month</translation>
    </message>
    <message>
        <source>Hora actual</source>
        <translation>Current time</translation>
    </message>
    <message>
        <source>Hora de sus partes</source>
        <translation>Time made from its parts</translation>
    </message>
    <message>
        <source>Hora de un tiempo</source>
        <translation>Hour of a time</translation>
    </message>
    <message>
        <source>Minutos de un tiempo</source>
        <translation>Minutes of a time</translation>
    </message>
    <message>
        <source>Segundos de un tiempo</source>
        <translation>Seconds of a time</translation>
    </message>
    <message>
        <source>Suma segundos a una hora o a un tiempo</source>
        <translation>Adds seconds to a time or a date and time</translation>
    </message>
    <message>
        <source>Suma minutos a una hora o a un tiempo</source>
        <translation>Adds minutes to a time or a date and time</translation>
    </message>
    <message>
        <source>Segundos entre dos horas o dos tiempos</source>
        <translation>Seconds between two times</translation>
    </message>
    <message>
        <source>Hora como número de horas con decimales</source>
        <translation>Time as a number of hours with decimals</translation>
    </message>
    <message>
        <source>Segundos como horas, minutos y segundos</source>
        <translation>Seconds as hours, minutes and seconds</translation>
    </message>
    <message>
        <source>Fecha y hora actuales</source>
        <translation>Current date and time</translation>
    </message>
    <message>
        <source>Une una fecha y una hora</source>
        <translation>Joins a date and a time</translation>
    </message>
    <message>
        <source>Convierte un tiempo local en universal</source>
        <translation>Converts a local time to universal time</translation>
    </message>
    <message>
        <source>Convierte un tiempo universal en local</source>
        <translation>Converts a universal time to local time</translation>
    </message>
    <message>
        <source>Segundos desde 1970</source>
        <translation>Seconds since 1970</translation>
    </message>
    <message>
        <source>Tiempo de los segundos desde 1970</source>
        <translation>Time of the seconds since 1970</translation>
    </message>
    <message>
        <source>Elige entre dos valores según una condición</source>
        <translation>Chooses between two values by a condition</translation>
    </message>
    <message>
        <source>Elige un valor por su número</source>
        <translation>Chooses a value by its number</translation>
    </message>
    <message>
        <source>Resultado del primer caso igual a un valor</source>
        <translation>Result of the first case equal to a value</translation>
    </message>
    <message>
        <source>Indica si se cumplen todas las condiciones</source>
        <translation>Whether all conditions hold</translation>
    </message>
    <message>
        <source>Indica si se cumple alguna condición</source>
        <translation>Whether any condition holds</translation>
    </message>
    <message>
        <source>Indica si se cumple solo una de dos condiciones</source>
        <translation>Whether just one of two conditions holds</translation>
    </message>
    <message>
        <source>Niega una condición</source>
        <translation>Negates a condition</translation>
    </message>
    <message>
        <source>Indica si un valor está vacío</source>
        <translation>Whether a value is empty</translation>
    </message>
    <message>
        <source>Primer valor no vacío</source>
        <translation>First value that is not empty</translation>
    </message>
    <message>
        <source>Indica si un valor está entre otros dos</source>
        <translation>Whether a value lies between two others</translation>
    </message>
    <message>
        <source>Indica si un valor está en una lista</source>
        <translation>Whether a value is in a list</translation>
    </message>
    <message>
        <source>Indica si un texto es un número</source>
        <translation>Whether a text is a number</translation>
    </message>
    <message>
        <source>Valor absoluto</source>
        <translation>Absolute value</translation>
    </message>
    <message>
        <source>Signo de un número</source>
        <translation>Sign of a number</translation>
    </message>
    <message>
        <source>Parte entera</source>
        <translation>Integer part</translation>
    </message>
    <message>
        <source>Parte decimal</source>
        <translation>Decimal part</translation>
    </message>
    <message>
        <source>Redondea un número</source>
        <translation>Rounds a number</translation>
    </message>
    <message>
        <source>Redondea hacia arriba</source>
        <translation>Rounds up</translation>
    </message>
    <message>
        <source>Redondea hacia abajo</source>
        <translation>Rounds down</translation>
    </message>
    <message>
        <source>Redondea al múltiplo más próximo</source>
        <translation>Rounds to the nearest multiple</translation>
    </message>
    <message>
        <source>Cociente entero de una división</source>
        <translation>Integer quotient of a division</translation>
    </message>
    <message>
        <source>Raíz cuadrada</source>
        <translation>Square root</translation>
    </message>
    <message>
        <source>Potencia de un número</source>
        <translation>Power of a number</translation>
    </message>
    <message>
        <source>Exponencial</source>
        <translation>Exponential</translation>
    </message>
    <message>
        <source>Logaritmo neperiano</source>
        <translation>Natural logarithm</translation>
    </message>
    <message>
        <source>Logaritmo decimal</source>
        <translation>Decimal logarithm</translation>
    </message>
    <message>
        <source>Logaritmo en una base</source>
        <translation>Logarithm in a base</translation>
    </message>
    <message>
        <source>Factorial de un número</source>
        <translation>Factorial of a number</translation>
    </message>
    <message>
        <source>Número aleatorio entre 0 y 1</source>
        <translation>Random number between 0 and 1</translation>
    </message>
    <message>
        <source>Número entero aleatorio entre dos</source>
        <translation>Random integer between two</translation>
    </message>
    <message>
        <source>Número pi</source>
        <translation>The number pi</translation>
    </message>
    <message>
        <source>Seno</source>
        <translation>Sine</translation>
    </message>
    <message>
        <source>Coseno</source>
        <translation>Cosine</translation>
    </message>
    <message>
        <source>Tangente</source>
        <translation>Tangent</translation>
    </message>
    <message>
        <source>Arco seno</source>
        <translation>Arc sine</translation>
    </message>
    <message>
        <source>Arco coseno</source>
        <translation>Arc cosine</translation>
    </message>
    <message>
        <source>Arco tangente</source>
        <translation>Arc tangent</translation>
    </message>
    <message>
        <source>Ángulo de un punto</source>
        <translation>Angle of a point</translation>
    </message>
    <message>
        <source>Convierte radianes en grados</source>
        <translation>Converts radians to degrees</translation>
    </message>
    <message>
        <source>Convierte grados en radianes</source>
        <translation>Converts degrees to radians</translation>
    </message>
    <message>
        <source>Quita los acentos</source>
        <translation>Removes the accents</translation>
    </message>
    <message>
        <source>Invierte el orden de los caracteres</source>
        <translation>Reverses the order of the characters</translation>
    </message>
    <message>
        <source>Primeras palabras enteras que caben en una longitud</source>
        <translation>First whole words that fit in a length</translation>
    </message>
    <message>
        <source>Últimas palabras enteras que caben en una longitud</source>
        <translation>Last whole words that fit in a length</translation>
    </message>
    <message>
        <source>Pone en mayúscula la inicial de cada palabra</source>
        <translation>Capitalises each word</translation>
    </message>
    <message>
        <source>Número de palabras del texto</source>
        <translation>Number of words of the text</translation>
    </message>
    <message>
        <source>Palabra de un texto</source>
        <translation>Word of a text</translation>
    </message>
    <message>
        <source>Pone en mayúscula el primer carácter</source>
        <translation>Capitalises the first character</translation>
    </message>
    <message>
        <source>Iniciales de las palabras</source>
        <translation>Initials of the words</translation>
    </message>
    <message>
        <source>Dirección IP del servidor</source>
        <translation>IP address of the server</translation>
    </message>
    <message>
        <source>Dirección IP del cliente</source>
        <translation>IP address of the client</translation>
    </message>
    <message>
        <source>Nombre del equipo</source>
        <translation>Name of the computer</translation>
    </message>
    <message>
        <source>Nombre del sistema operativo</source>
        <translation>Name of the operating system</translation>
    </message>
    <message>
        <source>Código del idioma en curso</source>
        <translation>Code of the current language</translation>
    </message>
    <message>
        <source>Código del país en curso</source>
        <translation>Code of the current country</translation>
    </message>
    <message>
        <source>Identificador único nuevo</source>
        <translation>New unique identifier</translation>
    </message>
    <message>
        <source>Nombre del fichero de una senda</source>
        <translation>File name of a path</translation>
    </message>
    <message>
        <source>Nombre del fichero sin extensión</source>
        <translation>File name without its extension</translation>
    </message>
    <message>
        <source>Extensión del fichero</source>
        <translation>Extension of the file</translation>
    </message>
    <message>
        <source>Directorio de una senda</source>
        <translation>Folder of a path</translation>
    </message>
    <message>
        <source>Une un directorio y un nombre</source>
        <translation>Joins a folder and a name</translation>
    </message>
    <message>
        <source>Indica si un nombre vale para un fichero</source>
        <translation>Whether a name is a valid file name</translation>
    </message>
    <message>
        <source>Convierte un texto en un nombre de fichero válido</source>
        <translation>Converts a text to a valid file name</translation>
    </message>
    <message>
        <source>Cambia una variable local y devuelve su valor</source>
        <translation>Changes a local variable and returns its value</translation>
    </message>
    <message>
        <source>Número de elementos de una variable array</source>
        <translation>Number of elements of an array variable</translation>
    </message>
    <message>
        <source>Valor que tenía un campo al leer la ficha</source>
        <translation>Value that a field had when the record was read</translation>
    </message>
    <message>
        <source>Número de caracteres del texto</source>
        <translation>Number of characters of the text</translation>
    </message>
    <message>
        <source>Primeros caracteres del texto</source>
        <translation>First characters of the text</translation>
    </message>
    <message>
        <source>Últimos caracteres del texto</source>
        <translation>Last characters of the text</translation>
    </message>
    <message>
        <source>Texto en mayúsculas</source>
        <translation>Text in upper case</translation>
    </message>
    <message>
        <source>Texto en minúsculas</source>
        <translation>Text in lower case</translation>
    </message>
    <message>
        <source>Quita los blancos de los extremos</source>
        <translation>Removes the spaces at both ends</translation>
    </message>
    <message>
        <source>Quita los blancos del principio</source>
        <translation>Removes the spaces at the beginning</translation>
    </message>
    <message>
        <source>Quita los blancos del final</source>
        <translation>Removes the spaces at the end</translation>
    </message>
    <message>
        <source>Quita los blancos repetidos y los de los extremos</source>
        <translation>Removes repeated spaces and those at both ends</translation>
    </message>
    <message>
        <source>Posición de un texto dentro de otro</source>
        <translation>Position of a text inside another</translation>
    </message>
    <message>
        <source>Última posición de un texto dentro de otro</source>
        <translation>Last position of a text inside another</translation>
    </message>
    <message>
        <source>Indica si un texto contiene a otro</source>
        <translation>Whether a text contains another</translation>
    </message>
    <message>
        <source>Indica si el texto comienza por otro</source>
        <translation>Whether the text begins with another</translation>
    </message>
    <message>
        <source>Indica si el texto termina por otro</source>
        <translation>Whether the text ends with another</translation>
    </message>
    <message>
        <source>Número de veces que aparece un texto en otro</source>
        <translation>How often a text appears in another</translation>
    </message>
    <message>
        <source>Cambia un texto por otro</source>
        <translation>Replaces one text with another</translation>
    </message>
    <message>
        <source>Quita una parte del texto</source>
        <translation>Removes a part of the text</translation>
    </message>
    <message>
        <source>Repite un texto</source>
        <translation>Repeats a text</translation>
    </message>
    <message>
        <source>Rellena por la izquierda hasta una longitud</source>
        <translation>Pads on the left up to a length</translation>
    </message>
    <message>
        <source>Rellena por la derecha hasta una longitud</source>
        <translation>Pads on the right up to a length</translation>
    </message>
    <message>
        <source>Número de partes de un texto dividido por un separador</source>
        <translation>Number of parts of a text divided by a separator</translation>
    </message>
    <message>
        <source>Compara dos textos sin distinguir mayúsculas ni acentos</source>
        <translation>Compares two texts, ignoring case and accents</translation>
    </message>
    <message>
        <source>Deja solo los caracteres indicados</source>
        <translation>Leaves only the given characters</translation>
    </message>
    <message>
        <source>Quita los caracteres indicados</source>
        <translation>Removes the given characters</translation>
    </message>
    <message>
        <source>Indica si el texto cumple un patrón con * y ?</source>
        <translation>Whether the text fits a pattern with * and ?</translation>
    </message>
    <message>
        <source>Une varios valores como texto</source>
        <translation>Joins several values as a text</translation>
    </message>
    <message>
        <source>Une los textos no vacíos con un separador</source>
        <translation>Joins the texts that are not empty with a separator</translation>
    </message>
    <message>
        <source>Error. Fórmula recursiva</source>
        <translation>Error. Recursive formula</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>Formula</translation>
    </message>
    <message>
        <source>Error: Campo inexistente %1</source>
        <translation>Error: There is no field %1</translation>
    </message>
    <message>
        <source>Error: Variable inexistente %1</source>
        <translation>Error: There is no variable %1</translation>
    </message>
    <message>
        <source>Tamaño de la lista</source>
        <translation>Size of the list</translation>
    </message>
    <message>
        <source>Posición en la lista</source>
        <translation>Position in the list</translation>
    </message>
    <message>
        <source>Página actual</source>
        <translation>Current page</translation>
    </message>
    <message>
        <source>Nº total de páginas</source>
        <translation>Total number of pages</translation>
    </message>
    <message>
        <source>Nombre del usuario</source>
        <translation>Name of the user</translation>
    </message>
    <message>
        <source>Directorio caché cliente</source>
        <translation>Cache folder of the client</translation>
    </message>
    <message>
        <source>El usuario es supervisor?</source>
        <translation>Is the user a supervisor?</translation>
    </message>
    <message>
        <source>Dato de traspaso</source>
        <translation>Transfer value</translation>
    </message>
    <message>
        <source>Valor elemento de la serie</source>
        <translation>Value of the element of the series</translation>
    </message>
    <message>
        <source>Valor total de la serie</source>
        <translation>Total value of the series</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>Addition</translation>
    </message>
    <message>
        <source>Resta</source>
        <translation>Subtraction</translation>
    </message>
    <message>
        <source>Multiplicación</source>
        <translation>Multiplication</translation>
    </message>
    <message>
        <source>División</source>
        <translation>Division</translation>
    </message>
    <message>
        <source>Resto o módulo</source>
        <translation>Remainder or modulo</translation>
    </message>
    <message>
        <source>Igual que</source>
        <translation>Equal to</translation>
    </message>
    <message>
        <source>Distinto de</source>
        <translation>Not equal to</translation>
    </message>
    <message>
        <source>Mayor que</source>
        <translation>Greater than</translation>
    </message>
    <message>
        <source>Menor que</source>
        <translation>Less than</translation>
    </message>
    <message>
        <source>Operador Y</source>
        <translation>And operator</translation>
    </message>
    <message>
        <source>Operador O</source>
        <translation>Or operator</translation>
    </message>
    <message>
        <source>Error. Función remota %1: %2</source>
        <translation>Error. Remote function %1: %2</translation>
    </message>
    <message>
        <source>Error en script: %1
%2</source>
        <translation>Error in script: %1
%2</translation>
    </message>
    <message>
        <source>Error: Constante inexistente %1</source>
        <translation>Error: There is no constant %1</translation>
    </message>
    <message>
        <source>Error. Función inexistente %1</source>
        <translation>Error. There is no function %1</translation>
    </message>
    <message>
        <source>Error. Dll %1 inexistente</source>
        <translation>Error. There is no dll %1</translation>
    </message>
    <message>
        <source>Error: Falta cierre de paréntesis</source>
        <translation>Error: A closing parenthesis is missing</translation>
    </message>
    <message>
        <source>Error: Falta cierre de corchete</source>
        <translation>Error: A closing bracket is missing</translation>
    </message>
    <message>
        <source>Error: Falta cierre de comillas</source>
        <translation>Error: A closing quotation mark is missing</translation>
    </message>
    <message>
        <source>Error: Falta un operando</source>
        <translation>Error: An operand is missing</translation>
    </message>
    <message>
        <source>Error. Símbolo desconocido: %1</source>
        <translation>Error. Unknown symbol: %1</translation>
    </message>
    <message>
        <source>Error. Número de parámetros incorrecto: %1</source>
        <translation>Error. Wrong number of parameters: %1</translation>
    </message>
    <message>
        <source>Error. Fórmula demasiado anidada</source>
        <translation>Error. The formula is nested too deeply</translation>
    </message>
    <message>
        <source>Error. Función sin paréntesis %1</source>
        <translation>Error. Function without parentheses: %1</translation>
    </message>
    <message>
        <source>Error. Función de dll sin paréntesis</source>
        <translation>Error. Function of a dll without parentheses</translation>
    </message>
    <message>
        <source>Error. La sintaxis ha de ser dll:IDREFDLL.IDFUNCION(x)</source>
        <translation>Error. The syntax is dll:IDREFDLL.IDFUNCTION(x)</translation>
    </message>
    <message>
        <source>Textos</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Palabras</source>
        <translation>Words</translation>
    </message>
    <message>
        <source>Juegos de caracteres</source>
        <translation>Character sets</translation>
    </message>
    <message>
        <source>Codificación</source>
        <translation>Encoding</translation>
    </message>
    <message>
        <source>Números</source>
        <translation>Numbers</translation>
    </message>
    <message>
        <source>Trigonometría</source>
        <translation>Trigonometry</translation>
    </message>
    <message>
        <source>Estadística</source>
        <translation>Statistics</translation>
    </message>
    <message>
        <source>Finanzas</source>
        <translation>Finance</translation>
    </message>
    <message>
        <source>Fechas</source>
        <translation>Dates</translation>
    </message>
    <message>
        <source>Horas</source>
        <translation>Times</translation>
    </message>
    <message>
        <source>Fecha y hora</source>
        <translation>Date and time</translation>
    </message>
    <message>
        <source>Conversión</source>
        <translation>Conversion</translation>
    </message>
    <message>
        <source>Lógica</source>
        <translation>Logic</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>Colors</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>System</translation>
    </message>
    <message>
        <source>Sendas</source>
        <translation>Paths</translation>
    </message>
    <message>
        <source>Variables y campos</source>
        <translation>Variables and fields</translation>
    </message>
    <message>
        <source>La función %1 no ha podido terminar</source>
        <translation>The function %1 could not finish</translation>
    </message>
    <message>
        <source>Parte del texto desde una posición; la primera es 0</source>
        <translation>Part of the text from a position on; the first is 0</translation>
    </message>
    <message>
        <source>Inserta un texto en una posición; la primera es 0</source>
        <translation>Inserts a text at a position; the first is 0</translation>
    </message>
    <message>
        <source>Parte de un texto dividido por un separador; la primera es 0</source>
        <translation>Part of a text divided by a separator; the first is 0</translation>
    </message>
</context>
<context>
    <name>VCContenedorMapObjetos</name>
    <message>
        <source>Hay %1 %2: no se pueden guardar más de 65535</source>
        <translation>There are %1 %2: no more than 65535 can be saved</translation>
    </message>
</context>
<context>
    <name>VCDllRun</name>
    <message>
        <source>No se ha podido cargar la librería
Nombre: %1
ID: %2</source>
        <translation>The library could not be loaded
Name: %1
ID: %2</translation>
    </message>
</context>
<context>
    <name>VCEnlacesRegistro</name>
    <message>
        <source>No puede guardarse: el campo %1 de %2 no admite el total %3</source>
        <translation>It can&apos;t be saved: the field %1 of %2 has no room for the total %3</translation>
    </message>
</context>
<context>
    <name>VCEnumList</name>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.None</translation>
    </message>
</context>
<context>
    <name>VCEsperaServidor</name>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Esperando a que el servidor responda...</source>
        <translation>Waiting for the server to answer...</translation>
    </message>
</context>
<context>
    <name>VCFont</name>
    <message>
        <source>, negrita</source>
        <translation>, bold</translation>
    </message>
    <message>
        <source>, cursiva</source>
        <translation>, italic</translation>
    </message>
    <message>
        <source>, tachado</source>
        <translation>, struck out</translation>
    </message>
    <message>
        <source>, subrayado</source>
        <translation>, underlined</translation>
    </message>
    <message>
        <source>Sistema%1%2</source>
        <translation>System%1%2</translation>
    </message>
</context>
<context>
    <name>VCFormula</name>
    <message>
        <source>Korlan</source>
        <translation>Korlan</translation>
    </message>
    <message>
        <source>JavaScript</source>
        <translation>JavaScript</translation>
    </message>
</context>
<context>
    <name>VCGestorDispositivosSerie</name>
    <message>
        <source>None</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Odd</source>
        <translation>Odd</translation>
    </message>
    <message>
        <source>Even</source>
        <translation>Even</translation>
    </message>
    <message>
        <source>Mark</source>
        <translation>Mark</translation>
    </message>
    <message>
        <source>Space</source>
        <translation>Space</translation>
    </message>
    <message>
        <source>Hardware</source>
        <translation>Hardware</translation>
    </message>
    <message>
        <source>Xon/Xoff</source>
        <translation>Xon/Xoff</translation>
    </message>
</context>
<context>
    <name>VCGestorMensajes</name>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Error cargando mensajes del servidor. Tamaño excesivo, no se han descargado todos.</source>
        <translation>Error loading the messages of the server. They are too large and not all have been downloaded.</translation>
    </message>
    <message>
        <source>Ha ocurrido %1 veces.</source>
        <translation>It has happened %1 times.</translation>
    </message>
</context>
<context>
    <name>VCGestorPaletas</name>
    <message>
        <source>Texto ventana</source>
        <translation>Window text</translation>
    </message>
    <message>
        <source>Boton</source>
        <translation>Button</translation>
    </message>
    <message>
        <source>Luz</source>
        <translation>Light</translation>
    </message>
    <message>
        <source>Media luz</source>
        <translation>Midlight</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>Dark</translation>
    </message>
    <message>
        <source>Medio</source>
        <translation>Mid</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Texto brillante</source>
        <translation>Bright text</translation>
    </message>
    <message>
        <source>Texto boton</source>
        <translation>Button text</translation>
    </message>
    <message>
        <source>Base</source>
        <translation>Base</translation>
    </message>
    <message>
        <source>Ventana</source>
        <translation>Window</translation>
    </message>
    <message>
        <source>Sombra</source>
        <translation>Shadow</translation>
    </message>
    <message>
        <source>Resaltado</source>
        <translation>Highlight</translation>
    </message>
    <message>
        <source>Texto resaltado</source>
        <translation>Highlighted text</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>Enlace visitado</source>
        <translation>Visited link</translation>
    </message>
    <message>
        <source>Base alternativo</source>
        <translation>Alternate base</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Base tooltip</source>
        <translation>Tooltip base</translation>
    </message>
    <message>
        <source>Texto tooltip</source>
        <translation>Tooltip text</translation>
    </message>
    <message>
        <source>%1%2%3</source>
        <translation>%1%2%3</translation>
    </message>
</context>
<context>
    <name>VCGestorTcpServer</name>
    <message>
        <source>Protocolo %1: puerto %2 fuera de rango</source>
        <translation>Protocol %1: port %2 is out of range</translation>
    </message>
    <message>
        <source>Protocolo %1: puerto %2 ya ocupado</source>
        <translation>Protocol %1: port %2 is in use</translation>
    </message>
    <message>
        <source>No se puede arrancar el servidor %1: %2</source>
        <translation>The server %1 can&apos;t be started: %2</translation>
    </message>
</context>
<context>
    <name>VCImagen</name>
    <message>
        <source>Monocromo (1bpp)</source>
        <translation>Black and white (1bpp)</translation>
    </message>
    <message>
        <source>Paleta personalizada (8bpp)</source>
        <translation>Own palette (8bpp)</translation>
    </message>
    <message>
        <source>RGB (32bpp)</source>
        <translation>RGB (32bpp)</translation>
    </message>
    <message>
        <source>RGB con transparencia (32bpp)</source>
        <translation>RGB with transparency (32bpp)</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Images</translation>
    </message>
</context>
<context>
    <name>VCKorlanRootObjectForScript</name>
    <message>
        <source>No hay ficha seleccionada</source>
        <translation>No record is selected</translation>
    </message>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>The selected record could not be read</translation>
    </message>
    <message>
        <source>Proceso inexistente</source>
        <translation>No such process</translation>
    </message>
    <message>
        <source>No se ha establecido la tabla</source>
        <translation>No table has been set</translation>
    </message>
    <message>
        <source>La tabla origen del proceso no es la actual</source>
        <translation>The process&apos;s source table is not the current one</translation>
    </message>
    <message>
        <source>No se puede lanzar un proceso de lista desde una ficha</source>
        <translation>A process over a list can&apos;t be started from a record</translation>
    </message>
    <message>
        <source>%1.
Proceso %2 no ejecutado</source>
        <translation>%1.
Process %2 was not run</translation>
    </message>
</context>
<context>
    <name>VCKrtlBlockingSocket</name>
    <message>
        <source>Comando de Ejecución</source>
        <translation>Run command</translation>
    </message>
    <message>
        <source>Comando de Edición</source>
        <translation>Edit command</translation>
    </message>
    <message>
        <source>Comando de Administración</source>
        <translation>Administration command</translation>
    </message>
    <message>
        <source>Comando de Disco</source>
        <translation>Disk command</translation>
    </message>
    <message>
        <source>Comando de Sistema</source>
        <translation>System command</translation>
    </message>
    <message>
        <source>Conectar con servidor pendiente de conectar a instancia</source>
        <translation>Connect to the server, the instance later</translation>
    </message>
    <message>
        <source>Conectar con servidor e instancia de datos</source>
        <translation>Connect to the server and a data instance</translation>
    </message>
    <message>
        <source>Conectar con servidor e instancia de aplicación</source>
        <translation>Connect to the server and an application instance</translation>
    </message>
    <message>
        <source>Conectar con instancia de datos de un enganche previo sin instancia</source>
        <translation>Connect to a data instance in a session without one</translation>
    </message>
    <message>
        <source>Conectar con instancia de aplicación de un enganche previo sin instancia</source>
        <translation>Connect to an application instance in a session without one</translation>
    </message>
    <message>
        <source>Desconectar de instancia</source>
        <translation>Disconnect from the instance</translation>
    </message>
    <message>
        <source>Obtener lista de instancias de datos permitidas</source>
        <translation>List the permitted data instances</translation>
    </message>
    <message>
        <source>Obtener lista de instancias de aplicación permitidas</source>
        <translation>List the permitted application instances</translation>
    </message>
    <message>
        <source>Leer una ficha</source>
        <translation>Read a record</translation>
    </message>
    <message>
        <source>Leer múltiples fichas</source>
        <translation>Read several records</translation>
    </message>
    <message>
        <source>Bloquear una ficha</source>
        <translation>Lock a record</translation>
    </message>
    <message>
        <source>Bloquear y leer una ficha</source>
        <translation>Lock and read a record</translation>
    </message>
    <message>
        <source>Bloquear y leer múltiples fichas</source>
        <translation>Lock and read several records</translation>
    </message>
    <message>
        <source>Alta de ficha</source>
        <translation>New record</translation>
    </message>
    <message>
        <source>Baja de ficha</source>
        <translation>Delete record</translation>
    </message>
    <message>
        <source>Modificación de ficha bloqueada previamente</source>
        <translation>Save a locked record</translation>
    </message>
    <message>
        <source>Modificación de ficha sin bloquear previamente</source>
        <translation>Save a record that was not locked</translation>
    </message>
    <message>
        <source>Obtener objeto del contenedor</source>
        <translation>Get an object from the container</translation>
    </message>
    <message>
        <source>Buscar posición por índice</source>
        <translation>Find a position by index</translation>
    </message>
    <message>
        <source>Buscar ficha por índice</source>
        <translation>Find a record by index</translation>
    </message>
    <message>
        <source>Buscar múltiples fichas por índice</source>
        <translation>Find several records by index</translation>
    </message>
    <message>
        <source>Buscar y leer múltiples fichas</source>
        <translation>Find and read several records</translation>
    </message>
    <message>
        <source>Buscar entre límites</source>
        <translation>Search between limits</translation>
    </message>
    <message>
        <source>Buscar por palabras</source>
        <translation>Search by words</translation>
    </message>
    <message>
        <source>Buscar por trozos</source>
        <translation>Search by parts of words</translation>
    </message>
    <message>
        <source>Iniciar transacción</source>
        <translation>Begin a transaction</translation>
    </message>
    <message>
        <source>Finalizar transacción</source>
        <translation>End a transaction</translation>
    </message>
    <message>
        <source>Abortar transacción</source>
        <translation>Undo a transaction</translation>
    </message>
    <message>
        <source>Regenerar datos e índices de una tabla y su contenedor</source>
        <translation>Rebuild the data and indexes of a table and its container</translation>
    </message>
    <message>
        <source>Regenerar área de datos de una tabla</source>
        <translation>Rebuild the data of a table</translation>
    </message>
    <message>
        <source>Obsoleta1</source>
        <translation>Obsolete 1</translation>
    </message>
    <message>
        <source>Regenerar índices de una tabla</source>
        <translation>Rebuild the indexes of a table</translation>
    </message>
    <message>
        <source>Obsoleta2</source>
        <translation>Obsolete 2</translation>
    </message>
    <message>
        <source>Devolver información de la tabla</source>
        <translation>Get information about a table</translation>
    </message>
    <message>
        <source>Leer una variable global</source>
        <translation>Read a global variable</translation>
    </message>
    <message>
        <source>Establecer una variable global</source>
        <translation>Set a global variable</translation>
    </message>
    <message>
        <source>Obsoleta3</source>
        <translation>Obsolete 3</translation>
    </message>
    <message>
        <source>Controlar refresco del cliente</source>
        <translation>Refresh the client</translation>
    </message>
    <message>
        <source>Buscar entre límites en una tabla</source>
        <translation>Search a table between limits</translation>
    </message>
    <message>
        <source>Obtener múltiples objetos del contenedor</source>
        <translation>Get several objects from the container</translation>
    </message>
    <message>
        <source>Buscar tabla completa</source>
        <translation>Search a whole table</translation>
    </message>
    <message>
        <source>Buscar campos iguales</source>
        <translation>Search equal fields</translation>
    </message>
    <message>
        <source>Buscar campo entre límites</source>
        <translation>Search a field between limits</translation>
    </message>
    <message>
        <source>Buscar y bloquear ficha por índice</source>
        <translation>Find a record by index and lock it</translation>
    </message>
    <message>
        <source>Comprobar índice de clave única</source>
        <translation>Check an index of unique keys</translation>
    </message>
    <message>
        <source>Comprobar enganche activo</source>
        <translation>Check the session</translation>
    </message>
    <message>
        <source>Ejecutar función remota</source>
        <translation>Run a remote function</translation>
    </message>
    <message>
        <source>Ejecutar proceso sin origen en el servidor</source>
        <translation>Run a process without origin on the server</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen ficha en el servidor</source>
        <translation>Run a process of a record on the server</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen lista en el servidor</source>
        <translation>Run a process of a list on the server</translation>
    </message>
    <message>
        <source>Obtener información del usuario en curso</source>
        <translation>Get information about the current user</translation>
    </message>
    <message>
        <source>Regenerar índice complejo</source>
        <translation>Rebuild a complex index</translation>
    </message>
    <message>
        <source>Buscar ficha por índice complejo</source>
        <translation>Find a record by a complex index</translation>
    </message>
    <message>
        <source>Buscar y leer ficha por índice complejo</source>
        <translation>Find and read a record by a complex index</translation>
    </message>
    <message>
        <source>Buscar y bloquear ficha por índice complejo</source>
        <translation>Find and lock a record by a complex index</translation>
    </message>
    <message>
        <source>Buscar entre límites por índice compejo</source>
        <translation>Search between limits by a complex index</translation>
    </message>
    <message>
        <source>Buscar por palabras por índice complejo</source>
        <translation>Search by words by a complex index</translation>
    </message>
    <message>
        <source>Buscar por trozos por índice complejo</source>
        <translation>Search by parts of words by a complex index</translation>
    </message>
    <message>
        <source>Obtener número de operaciones de la transacción</source>
        <translation>Count the operations of the transaction</translation>
    </message>
    <message>
        <source>Ejecutar proceso sin origen en 4º plano en el servidor</source>
        <translation>Run a process without origin in the background of the server</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen ficha en 4º plano en el servidor</source>
        <translation>Run a process of a record in the background of the server</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen lista en 4º plano en el servidor</source>
        <translation>Run a process of a list in the background of the server</translation>
    </message>
    <message>
        <source>Ejecutar búsqueda en el servidor</source>
        <translation>Run a search on the server</translation>
    </message>
    <message>
        <source>Calcular fórmula por cada elemento de una lista</source>
        <translation>Calculate a formula for each element of a list</translation>
    </message>
    <message>
        <source>Procesar request http</source>
        <translation>Process an HTTP request</translation>
    </message>
    <message>
        <source>Conectar con servidor para desarrollar</source>
        <translation>Connect to the server for development</translation>
    </message>
    <message>
        <source>Validar el enganche para desarrollar</source>
        <translation>Check the development session</translation>
    </message>
    <message>
        <source>Crear solución</source>
        <translation>Create a solution</translation>
    </message>
    <message>
        <source>Cargar solución</source>
        <translation>Load a solution</translation>
    </message>
    <message>
        <source>Cargar soluciones</source>
        <translation>Load the solutions</translation>
    </message>
    <message>
        <source>Abrir y bloquear proyecto de datos</source>
        <translation>Open and lock a data project</translation>
    </message>
    <message>
        <source>Abrir proyecto de datos</source>
        <translation>Open a data project</translation>
    </message>
    <message>
        <source>Abrir y bloquear proyecto de aplicación</source>
        <translation>Open and lock an application project</translation>
    </message>
    <message>
        <source>Abrir proyecto de aplicación</source>
        <translation>Open an application project</translation>
    </message>
    <message>
        <source>Guardar proyecto de datos</source>
        <translation>Save a data project</translation>
    </message>
    <message>
        <source>Guardar proyecto de aplicación</source>
        <translation>Save an application project</translation>
    </message>
    <message>
        <source>Deshacer desprotección de proyecto</source>
        <translation>Undo the check-out of a project</translation>
    </message>
    <message>
        <source>Desconectar del servidor de deasarrollo</source>
        <translation>Disconnect from the development server</translation>
    </message>
    <message>
        <source>Eliminar solución</source>
        <translation>Delete a solution</translation>
    </message>
    <message>
        <source>Modificar solución</source>
        <translation>Change a solution</translation>
    </message>
    <message>
        <source>Importar solución (paso 1)</source>
        <translation>Import a solution (step 1)</translation>
    </message>
    <message>
        <source>Importar solución (paso 2)</source>
        <translation>Import a solution (step 2)</translation>
    </message>
    <message>
        <source>Eliminar proyecto</source>
        <translation>Delete a project</translation>
    </message>
    <message>
        <source>Adjuntar fichero a solución</source>
        <translation>Attach a file to a solution</translation>
    </message>
    <message>
        <source>Control de refresco del editor</source>
        <translation>Refresh the editor</translation>
    </message>
    <message>
        <source>Obtener fichero adjunto</source>
        <translation>Get an attached file</translation>
    </message>
    <message>
        <source>Conectar con servidor para importar solución compartida</source>
        <translation>Connect to the server to import a shared solution</translation>
    </message>
    <message>
        <source>Conectar con servidor para administrar</source>
        <translation>Connect to the server for administration</translation>
    </message>
    <message>
        <source>Validar enganche para administrar</source>
        <translation>Check the administration session</translation>
    </message>
    <message>
        <source>Obtener información del servidor</source>
        <translation>Get information about the server</translation>
    </message>
    <message>
        <source>Obtener usuarios</source>
        <translation>Get the users</translation>
    </message>
    <message>
        <source>Añadir usuario</source>
        <translation>Add a user</translation>
    </message>
    <message>
        <source>Obtener usuario</source>
        <translation>Get a user</translation>
    </message>
    <message>
        <source>Eliminar usuario</source>
        <translation>Delete a user</translation>
    </message>
    <message>
        <source>Modificar usuario</source>
        <translation>Change a user</translation>
    </message>
    <message>
        <source>Obsoleta4</source>
        <translation>Obsolete 4</translation>
    </message>
    <message>
        <source>Obtener grupos de usuarios</source>
        <translation>Get the groups of users</translation>
    </message>
    <message>
        <source>Añadir grupo de usuarios</source>
        <translation>Add a group of users</translation>
    </message>
    <message>
        <source>Obtener grupo de usuarios</source>
        <translation>Get a group of users</translation>
    </message>
    <message>
        <source>Eliminar grupo de usuarios</source>
        <translation>Delete a group of users</translation>
    </message>
    <message>
        <source>Modificar grupo de usuarios</source>
        <translation>Change a group of users</translation>
    </message>
    <message>
        <source>comAdminSubredDir</source>
        <translation>List the subnets</translation>
    </message>
    <message>
        <source>comAdminSubredAdd</source>
        <translation>Add a subnet</translation>
    </message>
    <message>
        <source>comAdminSubredGet</source>
        <translation>Get a subnet</translation>
    </message>
    <message>
        <source>comAdminSubredDel</source>
        <translation>Delete a subnet</translation>
    </message>
    <message>
        <source>comAdminSubredMod</source>
        <translation>Change a subnet</translation>
    </message>
    <message>
        <source>Obtener instancias</source>
        <translation>Get the instances</translation>
    </message>
    <message>
        <source>Añadir instancia de datos</source>
        <translation>Add a data instance</translation>
    </message>
    <message>
        <source>Obtener instancia de datos</source>
        <translation>Get a data instance</translation>
    </message>
    <message>
        <source>Eliminar instancia de datos</source>
        <translation>Delete a data instance</translation>
    </message>
    <message>
        <source>Modificar instancia de datos</source>
        <translation>Change a data instance</translation>
    </message>
    <message>
        <source>Añadir instancia de aplicación</source>
        <translation>Add an application instance</translation>
    </message>
    <message>
        <source>Obtener instancia de aplicación</source>
        <translation>Get an application instance</translation>
    </message>
    <message>
        <source>Eliminar instancia de aplicación</source>
        <translation>Delete an application instance</translation>
    </message>
    <message>
        <source>Modificar instancia de aplicación</source>
        <translation>Change an application instance</translation>
    </message>
    <message>
        <source>Obtener información de enganches</source>
        <translation>Get information about the sessions</translation>
    </message>
    <message>
        <source>Añadir carpeta compartida</source>
        <translation>Add a shared folder</translation>
    </message>
    <message>
        <source>Obtener carpeta compartida</source>
        <translation>Get a shared folder</translation>
    </message>
    <message>
        <source>Eliminar carpeta compartida</source>
        <translation>Delete a shared folder</translation>
    </message>
    <message>
        <source>Modificar carpeta compartida</source>
        <translation>Change a shared folder</translation>
    </message>
    <message>
        <source>Obtener información de registro de ficheros</source>
        <translation>Get information about the record of files</translation>
    </message>
    <message>
        <source>Obtener información de transacciones</source>
        <translation>Get information about the transactions</translation>
    </message>
    <message>
        <source>Obtener información completa de una transacción</source>
        <translation>Get all information about a transaction</translation>
    </message>
    <message>
        <source>Desconectar el enganche de administrador</source>
        <translation>End the administration session</translation>
    </message>
    <message>
        <source>Reiniciar instancia de datos</source>
        <translation>Restart a data instance</translation>
    </message>
    <message>
        <source>Reiniciar instancia de aplicación</source>
        <translation>Restart an application instance</translation>
    </message>
    <message>
        <source>Detener ejecución de instancia</source>
        <translation>Stop an instance</translation>
    </message>
    <message>
        <source>Reiniciar proyecto y sus instancias</source>
        <translation>Restart a project and its instances</translation>
    </message>
    <message>
        <source>Obtener información de mensajes del sistema</source>
        <translation>Get information about the messages of the system</translation>
    </message>
    <message>
        <source>Resolver herencia de instancia sin resolver</source>
        <translation>Resolve the inheritance of an instance</translation>
    </message>
    <message>
        <source>Reiniciar solución</source>
        <translation>Restart a solution</translation>
    </message>
    <message>
        <source>Instalar solución</source>
        <translation>Install a solution</translation>
    </message>
    <message>
        <source>Cambiar contraseña</source>
        <translation>Change the password</translation>
    </message>
    <message>
        <source>Comprobar si debe cambiar la contraseña</source>
        <translation>Check whether the password must be changed</translation>
    </message>
    <message>
        <source>Continuar ejecución de instancia</source>
        <translation>Continue an instance</translation>
    </message>
    <message>
        <source>Recibir mensajes del servidor</source>
        <translation>Receive the messages of the server</translation>
    </message>
    <message>
        <source>Comprobar permisos del usuario para la solución</source>
        <translation>Check the rights of the user over the solution</translation>
    </message>
    <message>
        <source>Obtener usuarios de un grupo</source>
        <translation>Get the users of a group</translation>
    </message>
    <message>
        <source>Obtener todos los usuarios</source>
        <translation>Get all users</translation>
    </message>
    <message>
        <source>Comprobar usuario y contraseña</source>
        <translation>Check user and password</translation>
    </message>
    <message>
        <source>Obtener todas las soluciones</source>
        <translation>Get all solutions</translation>
    </message>
    <message>
        <source>Obtener las tareas</source>
        <translation>Get the list of tasks</translation>
    </message>
    <message>
        <source>Añadir tareas</source>
        <translation>Add tasks</translation>
    </message>
    <message>
        <source>Obtener tareas</source>
        <translation>Get tasks</translation>
    </message>
    <message>
        <source>Eliminar tareas</source>
        <translation>Delete tasks</translation>
    </message>
    <message>
        <source>Modificar tareas</source>
        <translation>Change tasks</translation>
    </message>
    <message>
        <source>Obtener procesos asíncronos (en 4º plano)</source>
        <translation>Get the background processes</translation>
    </message>
    <message>
        <source>Obtener los procesos asíncronos (4º plano) del usuario</source>
        <translation>Get the background processes of the user</translation>
    </message>
    <message>
        <source>Conectar con servidor de disco</source>
        <translation>Connect to the disk server</translation>
    </message>
    <message>
        <source>Validar el enganche de disco</source>
        <translation>Check the disk session</translation>
    </message>
    <message>
        <source>Obtener carpetas compartidas</source>
        <translation>Get the shared folders</translation>
    </message>
    <message>
        <source>Obtener nombres de carpetas compartidas</source>
        <translation>Get the names of the shared folders</translation>
    </message>
    <message>
        <source>Obtener directorios de carpeta compartida</source>
        <translation>Get the folders of a shared folder</translation>
    </message>
    <message>
        <source>Leer fichero de carpeta compartida</source>
        <translation>Read a file of a shared folder</translation>
    </message>
    <message>
        <source>Escribir fichero de carpeta compartida</source>
        <translation>Write a file of a shared folder</translation>
    </message>
    <message>
        <source>Eliminar fichero de carpeta compartida</source>
        <translation>Delete a file of a shared folder</translation>
    </message>
    <message>
        <source>Eliminar múltiples ficheros de carpeta compartida</source>
        <translation>Delete several files of a shared folder</translation>
    </message>
    <message>
        <source>Renombrar fichero de carpeta compartida</source>
        <translation>Rename a file of a shared folder</translation>
    </message>
    <message>
        <source>Crear directorio de carpeta compartida</source>
        <translation>Create a folder in a shared folder</translation>
    </message>
    <message>
        <source>Eliminar directorio de carpeta compartida</source>
        <translation>Delete a folder of a shared folder</translation>
    </message>
    <message>
        <source>Renombrar directorio de carpeta compartida</source>
        <translation>Rename a folder of a shared folder</translation>
    </message>
    <message>
        <source>Desconectarde de carpeta compartida</source>
        <translation>Disconnect from a shared folder</translation>
    </message>
    <message>
        <source>Obtener atributos del fichero de carpeta compartida</source>
        <translation>Get the attributes of a file of a shared folder</translation>
    </message>
    <message>
        <source>MultiOn</source>
        <translation>MultiOn</translation>
    </message>
    <message>
        <source>MultiOff</source>
        <translation>MultiOff</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Error de socket en conexión TCP</source>
        <translation>Socket error in the TCP connection</translation>
    </message>
    <message>
        <source>Error en la finalización de comando</source>
        <translation>Error at the end of the command</translation>
    </message>
    <message>
        <source>Error en comando</source>
        <translation>Error in the command</translation>
    </message>
    <message>
        <source>Comando desconocido</source>
        <translation>Unknown command</translation>
    </message>
    <message>
        <source>Error en usuario y contraseña</source>
        <translation>Wrong user or password</translation>
    </message>
    <message>
        <source>Solución desconocida</source>
        <translation>Unknown solution</translation>
    </message>
    <message>
        <source>Proyecto desconocido</source>
        <translation>Unknown project</translation>
    </message>
    <message>
        <source>Ya existe el elemento</source>
        <translation>The element already exists</translation>
    </message>
    <message>
        <source>No existe el elemento</source>
        <translation>The element does not exist</translation>
    </message>
    <message>
        <source>El testigo del enganche es incorrecto</source>
        <translation>The key of the session is wrong</translation>
    </message>
    <message>
        <source>No está autorizado a realizar la operación, compruebe permisos</source>
        <translation>You are not authorized to do this; check the permissions</translation>
    </message>
    <message>
        <source>Error en la operación</source>
        <translation>Error in the operation</translation>
    </message>
    <message>
        <source>El proyecto está bloqueado previamente por otro usuario</source>
        <translation>Another user has locked the project</translation>
    </message>
    <message>
        <source>El proyecto no ha sido bloqueado</source>
        <translation>The project is not locked</translation>
    </message>
    <message>
        <source>Instancia desconocida</source>
        <translation>Unknown instance</translation>
    </message>
    <message>
        <source>Tabla desconocida</source>
        <translation>Unknown table</translation>
    </message>
    <message>
        <source>Índice desconocido</source>
        <translation>Unknown index</translation>
    </message>
    <message>
        <source>Campo desconocido</source>
        <translation>Unknown field</translation>
    </message>
    <message>
        <source>Transacción desconocida</source>
        <translation>Unknown transaction</translation>
    </message>
    <message>
        <source>La ficha está bloqueada previamente por otro usuario o proceso</source>
        <translation>Another user or process has locked the record</translation>
    </message>
    <message>
        <source>La ficha no puede eliminarse porque tiene registros plurales que deben eliminarse previamente</source>
        <translation>The record can&apos;t be deleted: its detail records must be deleted first</translation>
    </message>
    <message>
        <source>La ficha no existe en la base de datos, puede haber sido borrada</source>
        <translation>The record is not in the database; it may have been deleted</translation>
    </message>
    <message>
        <source>Otro usuario ha modificado el mismo campo previamente</source>
        <translation>Another user has changed the same field</translation>
    </message>
    <message>
        <source>Error de lectura de disco</source>
        <translation>Disk read error</translation>
    </message>
    <message>
        <source>Error de escritura de disco</source>
        <translation>Disk write error</translation>
    </message>
    <message>
        <source>No se ha retornado posición de la ficha</source>
        <translation>The position of the record was not returned</translation>
    </message>
    <message>
        <source>Instancia con enganches: cierre conexiones antes de realizar de nuevo la operación</source>
        <translation>The instance has sessions: close the connections before trying again</translation>
    </message>
    <message>
        <source>Instancia bloqueada previamente</source>
        <translation>The instance is already locked</translation>
    </message>
    <message>
        <source>No se puede eliminar el usuario ya que tiene enganches</source>
        <translation>The user can&apos;t be deleted: there are open sessions</translation>
    </message>
    <message>
        <source>Se ha deshecho la transacción por encontrar una ficha bloqueada previamente</source>
        <translation>The transaction has been undone because a record was locked</translation>
    </message>
    <message>
        <source>No se ha podido conectar con el servidor</source>
        <translation>The server could not be reached</translation>
    </message>
    <message>
        <source>El código de la ficha ya existe en la tabla</source>
        <translation>The code of the record already exists in the table</translation>
    </message>
    <message>
        <source>El código de la ficha no es válido</source>
        <translation>The code of the record is not valid</translation>
    </message>
    <message>
        <source>La clave de la ficha ya existe en el índice</source>
        <translation>The key of the record already exists in the index</translation>
    </message>
    <message>
        <source>El registro que se trata de bloquear ya no existe</source>
        <translation>The record to be locked no longer exists</translation>
    </message>
    <message>
        <source>El trigger de la ficha ha retornado error y se cancela la operación</source>
        <translation>A trigger of the record has refused the operation</translation>
    </message>
    <message>
        <source>El elemento no existe</source>
        <translation>The element does not exist</translation>
    </message>
    <message>
        <source>Hay proyectos con instancias y no se puede realizar la operación</source>
        <translation>There are projects with instances: the operation is not possible</translation>
    </message>
    <message>
        <source>No se puede ejecutar el proceso</source>
        <translation>The process can&apos;t be run</translation>
    </message>
    <message>
        <source>El proceso no coincide con el origen y no se puede ejecutar</source>
        <translation>The process does not fit its origin and can&apos;t be run</translation>
    </message>
    <message>
        <source>Desconocido</source>
        <translation>Unknown</translation>
    </message>
    <message>
        <source>El componente con el que se conecta es de una versión anterior no soportada</source>
        <translation>The other program is of an earlier version that is not supported</translation>
    </message>
    <message>
        <source>El componente con el que se conecta es de una versión distinta no soportada</source>
        <translation>The other program is of a different version that is not supported</translation>
    </message>
    <message>
        <source>La instancia está siendo usada por otras instancias y no se puede realizar la operación</source>
        <translation>Other instances use this one: the operation is not possible</translation>
    </message>
    <message>
        <source>No se puede eliminar el enganche ya que tiene procesos en curso</source>
        <translation>The session can&apos;t be ended: it has running processes</translation>
    </message>
    <message>
        <source>El usuario ha sido bloqueado por no introducir la contraseña correctamente</source>
        <translation>The user has been locked after too many wrong passwords</translation>
    </message>
    <message>
        <source>No se puede crear la solución, compruebe permisos de grupo y de disco en el servidor</source>
        <translation>The solution can&apos;t be created; check the permissions of the group and of the server&apos;s disk</translation>
    </message>
    <message>
        <source>La carpeta contiene instancias de datos y no se puede realizar la operación</source>
        <translation>The folder holds data instances: the operation is not possible</translation>
    </message>
    <message>
        <source>La ficha no ha sido modificada</source>
        <translation>The record has not been changed</translation>
    </message>
    <message>
        <source>El fichero está siendo usado en instancias y no se puede realizar la operación</source>
        <translation>Instances use the file: the operation is not possible</translation>
    </message>
    <message>
        <source>Transacción deshecha por programación</source>
        <translation>Transaction undone by the program</translation>
    </message>
    <message>
        <source>La transacción no ha podido finalizar</source>
        <translation>The transaction could not end</translation>
    </message>
    <message>
        <source>La instancia tiene procesos ejecutándose y no se puede realizar la operación</source>
        <translation>The instance has running processes: the operation is not possible</translation>
    </message>
    <message>
        <source>El servidor no ha podido bloquear las tablas debido a procesos en marcha y no se puede realizar la operación</source>
        <translation>The server could not lock the tables because of running processes: the operation is not possible</translation>
    </message>
    <message>
        <source>No se ha podido realizar la copia de seguridad</source>
        <translation>The backup failed</translation>
    </message>
    <message>
        <source>No se ha podido realizar la búsqueda</source>
        <translation>The search failed</translation>
    </message>
    <message>
        <source>Tarea en ejecución</source>
        <translation>The task is running</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>Command</translation>
    </message>
    <message>
        <source>Gui</source>
        <translation>GUI</translation>
    </message>
    <message>
        <source>Si</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Param1</source>
        <translation>Parameter 1</translation>
    </message>
    <message>
        <source>Param2</source>
        <translation>Parameter 2</translation>
    </message>
    <message>
        <source>KRTL</source>
        <translation>KRTL</translation>
    </message>
</context>
<context>
    <name>VCKrtlClientSocket</name>
    <message>
        <source>¡Atención! No se ha podido conectar al servidor %1</source>
        <translation>The server %1 could not be reached</translation>
    </message>
    <message>
        <source>Su certificado no es el que se aceptó al entrar. Cierre el programa y vuelva a entrar para aceptar el nuevo</source>
        <translation>Its certificate is not the one that was accepted at the login. Close the program and log in again to accept the new one</translation>
    </message>
</context>
<context>
    <name>VCMapCaja</name>
    <message>
        <source>Database</source>
        <translation>Database</translation>
    </message>
    <message>
        <source>Databases</source>
        <translation>Databases</translation>
    </message>
    <message>
        <source>Aplicacion</source>
        <translation>Application</translation>
    </message>
    <message>
        <source>Aplicaciones</source>
        <translation>Applications</translation>
    </message>
    <message>
        <source>Objetos añadidos</source>
        <translation>Added objects</translation>
    </message>
</context>
<context>
    <name>VCMapEstibador</name>
    <message>
        <source>El servidor ha enviado un proyecto dañado</source>
        <translation>The server has sent a damaged project</translation>
    </message>
    <message>
        <source>Se ha releído la caja: %1</source>
        <translation>The project has been read again: %1</translation>
    </message>
    <message>
        <source>Proyecto no modificado</source>
        <translation>The project has not been changed</translation>
    </message>
    <message>
        <source>No se ha podido bloquear el proyecto: %1 %2

%3</source>
        <translation>The project could not be locked: %1 %2

%3</translation>
    </message>
    <message>
        <source>Cargando proyecto de datos: %1</source>
        <translation>Loading data project: %1</translation>
    </message>
    <message>
        <source>Cargando proyecto de aplicación: %1</source>
        <translation>Loading application project: %1</translation>
    </message>
    <message>
        <source>No se puede leer el proyecto %1: está dañado o es de otra versión</source>
        <translation>The project %1 can&apos;t be read: it is damaged or of another version</translation>
    </message>
    <message>
        <source>No se localiza el proyecto heredado</source>
        <translation>The inherited project can&apos;t be found</translation>
    </message>
    <message>
        <source>Revise el check Compartido de las soluciones compartidas</source>
        <translation>Check the Shared check box of the shared solutions</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Error de comunicación con %1</source>
        <translation>Error communicating with %1</translation>
    </message>
    <message>
        <source>Su enganche ha caducado. Vuelva a conectarse al servidor.</source>
        <translation>Your session has expired. Connect to the server again.</translation>
    </message>
    <message>
        <source>No se ha podido guardar el proyecto %1
%2</source>
        <translation>The project %1 could not be saved
%2</translation>
    </message>
    <message>
        <source>Nombre de fichero no válido: %1</source>
        <translation>Not a valid file name: %1</translation>
    </message>
    <message>
        <source>Es demasiado grande</source>
        <translation>It is too large</translation>
    </message>
    <message>
        <source>Modificar solución</source>
        <translation>Change a solution</translation>
    </message>
    <message>
        <source>Eliminar solución</source>
        <translation>Delete a solution</translation>
    </message>
    <message>
        <source>Enviando %1 al servidor %2</source>
        <translation>Sending %1 to the server %2</translation>
    </message>
    <message>
        <source>No se puede abrir fichero %1</source>
        <translation>The file %1 can&apos;t be opened</translation>
    </message>
    <message>
        <source>Importar solución paso 2</source>
        <translation>Import solution, step 2</translation>
    </message>
    <message>
        <source>Adjuntar fichero a solución</source>
        <translation>Attach file to solution</translation>
    </message>
    <message>
        <source>Instalar proyectos</source>
        <translation>Install projects</translation>
    </message>
    <message>
        <source>%1 tiene desprotegido ahora el proyecto %2. Aquí ya no se puede cambiar ni guardar.</source>
        <translation>%1 has now checked out the project %2. Here it can no longer be changed or saved.</translation>
    </message>
    <message>
        <source>Sus cambios están en %1
Para recuperarlos, ábralo con &quot;Ver el contenido de un archivo&quot;, del menú &quot;Solución&quot;.</source>
        <translation>Your changes are in %1
To get them back, open it with &quot;View the contents of an archive&quot; in the menu &quot;Solution&quot;.</translation>
    </message>
</context>
<context>
    <name>VCMapInfoAction</name>
    <message>
        <source>.Genérico</source>
        <translation>.Generic</translation>
    </message>
</context>
<context>
    <name>VCMapInfoCalculoInforme</name>
    <message>
        <source>.Inicio de informe</source>
        <translation>.Start of report</translation>
    </message>
</context>
<context>
    <name>VCMapInfoInforme</name>
    <message>
        <source>Por defecto</source>
        <translation>Default</translation>
    </message>
</context>
<context>
    <name>VCMapObjeto</name>
    <message>
        <source>Acción</source>
        <translation>Action</translation>
    </message>
    <message>
        <source>Acciones</source>
        <translation>Actions</translation>
    </message>
    <message>
        <source>ACCION</source>
        <translation>ACTION</translation>
    </message>
    <message>
        <source>Actualización</source>
        <translation>Update</translation>
    </message>
    <message>
        <source>Actualizaciones</source>
        <translation>Updates</translation>
    </message>
    <message>
        <source>ACTUALIZA</source>
        <translation>UPDATE</translation>
    </message>
    <message>
        <source>Agrupamiento</source>
        <translation>Group</translation>
    </message>
    <message>
        <source>Agrupamientos</source>
        <translation>Groups</translation>
    </message>
    <message>
        <source>AGRUPAMIENTO</source>
        <translation>GROUP</translation>
    </message>
    <message>
        <source>Alternador de lista</source>
        <translation>List switcher</translation>
    </message>
    <message>
        <source>Alternadores de lista</source>
        <translation>List switchers</translation>
    </message>
    <message>
        <source>ALTERNADORLISTA</source>
        <translation>LISTSWITCHER</translation>
    </message>
    <message>
        <source>Árbol visor de tablas</source>
        <translation>Table tree</translation>
    </message>
    <message>
        <source>Árboles visores de tablas</source>
        <translation>Table trees</translation>
    </message>
    <message>
        <source>ARBOL</source>
        <translation>TREE</translation>
    </message>
    <message>
        <source>AuxModel</source>
        <translation>Auxiliary model</translation>
    </message>
    <message>
        <source>AuxModels</source>
        <translation>Auxiliary models</translation>
    </message>
    <message>
        <source>AUXMODEL</source>
        <translation>AUXMODEL</translation>
    </message>
    <message>
        <source>Bloc de formularios</source>
        <translation>Form pad</translation>
    </message>
    <message>
        <source>Blocs de formularios</source>
        <translation>Form pads</translation>
    </message>
    <message>
        <source>BLOC</source>
        <translation>FORMPAD</translation>
    </message>
    <message>
        <source>Búsqueda</source>
        <translation>Search</translation>
    </message>
    <message>
        <source>Busquedas</source>
        <translation>Searches</translation>
    </message>
    <message>
        <source>BUSQUEDA</source>
        <translation>SEARCH</translation>
    </message>
    <message>
        <source>Cálculo</source>
        <translation>Calculation</translation>
    </message>
    <message>
        <source>Cálculos</source>
        <translation>Calculations</translation>
    </message>
    <message>
        <source>CALCULO</source>
        <translation>CALCULATION</translation>
    </message>
    <message>
        <source>Campo</source>
        <translation>Field</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>Fields</translation>
    </message>
    <message>
        <source>CAMPO</source>
        <translation>FIELD</translation>
    </message>
    <message>
        <source>Casillero</source>
        <translation>Card view</translation>
    </message>
    <message>
        <source>Casilleros</source>
        <translation>Card views</translation>
    </message>
    <message>
        <source>CASILLERO</source>
        <translation>CARDVIEW</translation>
    </message>
    <message>
        <source>Cesta</source>
        <translation>Basket</translation>
    </message>
    <message>
        <source>Cestas</source>
        <translation>Baskets</translation>
    </message>
    <message>
        <source>CESTA</source>
        <translation>BASKET</translation>
    </message>
    <message>
        <source>Gráfico</source>
        <translation>Chart</translation>
    </message>
    <message>
        <source>Gráficos</source>
        <translation>Charts</translation>
    </message>
    <message>
        <source>GRAFICO</source>
        <translation>CHART</translation>
    </message>
    <message>
        <source>Cola</source>
        <translation>Queue</translation>
    </message>
    <message>
        <source>Colas</source>
        <translation>Queues</translation>
    </message>
    <message>
        <source>COLA</source>
        <translation>QUEUE</translation>
    </message>
    <message>
        <source>Columna</source>
        <translation>Column</translation>
    </message>
    <message>
        <source>Columnas</source>
        <translation>Columns</translation>
    </message>
    <message>
        <source>COLUMNA</source>
        <translation>COLUMN</translation>
    </message>
    <message>
        <source>ComboView</source>
        <translation>Combo view</translation>
    </message>
    <message>
        <source>ComboViews</source>
        <translation>Combo views</translation>
    </message>
    <message>
        <source>COMBOVIEW</source>
        <translation>COMBOVIEW</translation>
    </message>
    <message>
        <source>Componente actualización</source>
        <translation>Update component</translation>
    </message>
    <message>
        <source>Componentes actualización</source>
        <translation>Update components</translation>
    </message>
    <message>
        <source>COMPACT</source>
        <translation>UPDATECOMP</translation>
    </message>
    <message>
        <source>Componente busqueda</source>
        <translation>Search component</translation>
    </message>
    <message>
        <source>Componentes busqueda</source>
        <translation>Search components</translation>
    </message>
    <message>
        <source>COMPBUS</source>
        <translation>SEARCHCOMP</translation>
    </message>
    <message>
        <source>Condición de estilo</source>
        <translation>Style condition</translation>
    </message>
    <message>
        <source>Condiciones de estilo</source>
        <translation>Style conditions</translation>
    </message>
    <message>
        <source>CONDESTILO</source>
        <translation>STYLECOND</translation>
    </message>
    <message>
        <source>Constante</source>
        <translation>Constant</translation>
    </message>
    <message>
        <source>Constantes</source>
        <translation>Constants</translation>
    </message>
    <message>
        <source>CONSTANTE</source>
        <translation>CONSTANT</translation>
    </message>
    <message>
        <source>Control</source>
        <translation>Control</translation>
    </message>
    <message>
        <source>Controles</source>
        <translation>Controls</translation>
    </message>
    <message>
        <source>CONTROL</source>
        <translation>CONTROL</translation>
    </message>
    <message>
        <source>ViewFlow</source>
        <translation>Cover flow</translation>
    </message>
    <message>
        <source>ViewFlows</source>
        <translation>Cover flows</translation>
    </message>
    <message>
        <source>FLOW</source>
        <translation>FLOW</translation>
    </message>
    <message>
        <source>Demonio</source>
        <translation>Daemon</translation>
    </message>
    <message>
        <source>Demonios</source>
        <translation>Daemons</translation>
    </message>
    <message>
        <source>DEMONIO</source>
        <translation>DAEMON</translation>
    </message>
    <message>
        <source>Dibujo</source>
        <translation>Picture</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>Pictures</translation>
    </message>
    <message>
        <source>DIBUJO</source>
        <translation>PICTURE</translation>
    </message>
    <message>
        <source>Dispositivo serie</source>
        <translation>Serial device</translation>
    </message>
    <message>
        <source>Dispositivos serie</source>
        <translation>Serial devices</translation>
    </message>
    <message>
        <source>SERIAL</source>
        <translation>SERIAL</translation>
    </message>
    <message>
        <source>Librería externa</source>
        <translation>External library</translation>
    </message>
    <message>
        <source>Librerías externas</source>
        <translation>External libraries</translation>
    </message>
    <message>
        <source>DLL</source>
        <translation>DLL</translation>
    </message>
    <message>
        <source>Función de librería externa</source>
        <translation>Function of an external library</translation>
    </message>
    <message>
        <source>Funciones de librería externa</source>
        <translation>Functions of external libraries</translation>
    </message>
    <message>
        <source>LIBFUNC</source>
        <translation>LIBFUNC</translation>
    </message>
    <message>
        <source>Parámetro de función</source>
        <translation>Function parameter</translation>
    </message>
    <message>
        <source>Parámetros de función</source>
        <translation>Function parameters</translation>
    </message>
    <message>
        <source>LIBFUNCPARAM</source>
        <translation>LIBFUNCPARAM</translation>
    </message>
    <message>
        <source>Dock</source>
        <translation>Dock</translation>
    </message>
    <message>
        <source>Docks</source>
        <translation>Docks</translation>
    </message>
    <message>
        <source>DOCK</source>
        <translation>DOCK</translation>
    </message>
    <message>
        <source>Drop</source>
        <translation>Drop</translation>
    </message>
    <message>
        <source>Drops</source>
        <translation>Drops</translation>
    </message>
    <message>
        <source>DROP</source>
        <translation>DROP</translation>
    </message>
    <message>
        <source>Eje</source>
        <translation>Axis</translation>
    </message>
    <message>
        <source>Ejes</source>
        <translation>Axes</translation>
    </message>
    <message>
        <source>EJE</source>
        <translation>AXIS</translation>
    </message>
    <message>
        <source>Encarpetado de histórico</source>
        <translation>History folder</translation>
    </message>
    <message>
        <source>Encarpetados de histórico</source>
        <translation>History folders</translation>
    </message>
    <message>
        <source>ENCARPETADO</source>
        <translation>FOLDER</translation>
    </message>
    <message>
        <source>Esquema</source>
        <translation>Diagram</translation>
    </message>
    <message>
        <source>Esquemas</source>
        <translation>Diagrams</translation>
    </message>
    <message>
        <source>ESQUEMA</source>
        <translation>DIAGRAM</translation>
    </message>
    <message>
        <source>Ítem esquema</source>
        <translation>Diagram item</translation>
    </message>
    <message>
        <source>Ítems esquema</source>
        <translation>Diagram items</translation>
    </message>
    <message>
        <source>ITEMESQUEMA</source>
        <translation>DIAGRAMITEM</translation>
    </message>
    <message>
        <source>Conexión de evento</source>
        <translation>Event connection</translation>
    </message>
    <message>
        <source>Conexiones de eventos</source>
        <translation>Event connections</translation>
    </message>
    <message>
        <source>EVENTOCONNECT</source>
        <translation>EVENTCONNECT</translation>
    </message>
    <message>
        <source>Manejador de evento</source>
        <translation>Event handler</translation>
    </message>
    <message>
        <source>Manejadores de eventos</source>
        <translation>Event handlers</translation>
    </message>
    <message>
        <source>MEVENTO</source>
        <translation>HANDLER</translation>
    </message>
    <message>
        <source>Extensión de ficha</source>
        <translation>Record extension</translation>
    </message>
    <message>
        <source>Extensiones de fichas</source>
        <translation>Record extensions</translation>
    </message>
    <message>
        <source>FIEXT</source>
        <translation>EXTENSION</translation>
    </message>
    <message>
        <source>Fichero adjunto</source>
        <translation>Attached file</translation>
    </message>
    <message>
        <source>Ficheros adjuntos</source>
        <translation>Attached files</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>Source</translation>
    </message>
    <message>
        <source>Texto de estado</source>
        <translation>Status text</translation>
    </message>
    <message>
        <source>Texto de tooltip</source>
        <translation>Tooltip text</translation>
    </message>
    <message>
        <source>Texto de ayuda</source>
        <translation>Help text</translation>
    </message>
    <message>
        <source>Texto de icono</source>
        <translation>Icon text</translation>
    </message>
    <message>
        <source>Icono</source>
        <translation>Icon</translation>
    </message>
    <message>
        <source>Tecla aceleradora</source>
        <translation>Shortcut key</translation>
    </message>
    <message>
        <source>Combinación de la tecla aceleradora</source>
        <translation>Shortcut combination</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>Command</translation>
    </message>
    <message>
        <source>Formulario</source>
        <translation>Form</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>Object</translation>
    </message>
    <message>
        <source>Objeto 1</source>
        <translation>Object 1</translation>
    </message>
    <message>
        <source>Objeto 2</source>
        <translation>Object 2</translation>
    </message>
    <message>
        <source>Objeto 3</source>
        <translation>Object 3</translation>
    </message>
    <message>
        <source>Objeto 4</source>
        <translation>Object 4</translation>
    </message>
    <message>
        <source>Objeto 5</source>
        <translation>Object 5</translation>
    </message>
    <message>
        <source>Objeto 6</source>
        <translation>Object 6</translation>
    </message>
    <message>
        <source>Objeto 7</source>
        <translation>Object 7</translation>
    </message>
    <message>
        <source>Objeto 8</source>
        <translation>Object 8</translation>
    </message>
    <message>
        <source>Objeto 9</source>
        <translation>Object 9</translation>
    </message>
    <message>
        <source>Objeto 10</source>
        <translation>Object 10</translation>
    </message>
    <message>
        <source>Objeto 11</source>
        <translation>Object 11</translation>
    </message>
    <message>
        <source>Objeto 12</source>
        <translation>Object 12</translation>
    </message>
    <message>
        <source>Objeto 13</source>
        <translation>Object 13</translation>
    </message>
    <message>
        <source>Objeto 14</source>
        <translation>Object 14</translation>
    </message>
    <message>
        <source>Objeto 15</source>
        <translation>Object 15</translation>
    </message>
    <message>
        <source>Objeto 16</source>
        <translation>Object 16</translation>
    </message>
    <message>
        <source>Campo enlazado</source>
        <translation>Linked field</translation>
    </message>
    <message>
        <source>Orden</source>
        <translation>Order</translation>
    </message>
    <message>
        <source>Toolbar</source>
        <translation>Toolbar</translation>
    </message>
    <message>
        <source>Posición de la toolbar</source>
        <translation>Toolbar position</translation>
    </message>
    <message>
        <source>Cambio de vista privado</source>
        <translation>Private change of view</translation>
    </message>
    <message>
        <source>Timer (Milisegundos)</source>
        <translation>Timer (milliseconds)</translation>
    </message>
    <message>
        <source>Ver botones +-</source>
        <translation>Show +- buttons</translation>
    </message>
    <message>
        <source>Ver imágenes</source>
        <translation>Show pictures</translation>
    </message>
    <message>
        <source>Ver campo código</source>
        <translation>Show code field</translation>
    </message>
    <message>
        <source>Orden alfabético</source>
        <translation>Alphabetical order</translation>
    </message>
    <message>
        <source>Formulario alta</source>
        <translation>New record form</translation>
    </message>
    <message>
        <source>Formulario modificación</source>
        <translation>Edit form</translation>
    </message>
    <message>
        <source>Formulario baja</source>
        <translation>Deletion form</translation>
    </message>
    <message>
        <source>Informe por defecto</source>
        <translation>Default report</translation>
    </message>
    <message>
        <source>Tipo de menú de contexto</source>
        <translation>Context menu type</translation>
    </message>
    <message>
        <source>Menú de contexto</source>
        <translation>Context menu</translation>
    </message>
    <message>
        <source>Nombre en QML</source>
        <translation>Name in QML</translation>
    </message>
    <message>
        <source>Modo de sincronización</source>
        <translation>Synchronization mode</translation>
    </message>
    <message>
        <source>Proceso cargador lista</source>
        <translation>List loading process</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Contents</translation>
    </message>
    <message>
        <source>Url imagen</source>
        <translation>Image URL</translation>
    </message>
    <message>
        <source>Cambios en ficha</source>
        <translation>Changes in the record</translation>
    </message>
    <message>
        <source>Fórmula filtro</source>
        <translation>Filter formula</translation>
    </message>
    <message>
        <source>Invertir lista</source>
        <translation>Reverse the list</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>Formula</translation>
    </message>
    <message>
        <source>Variable</source>
        <translation>Variable</translation>
    </message>
    <message>
        <source>Reiniciar en</source>
        <translation>Restart at</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>Mode</translation>
    </message>
    <message>
        <source>Tipo de enlace</source>
        <translation>Link type</translation>
    </message>
    <message>
        <source>Tabla estática enlazada</source>
        <translation>Linked static table</translation>
    </message>
    <message>
        <source>Tabla enlazada</source>
        <translation>Linked table</translation>
    </message>
    <message>
        <source>Campo padre</source>
        <translation>Parent field</translation>
    </message>
    <message>
        <source>Reservado 1</source>
        <translation>Reserved 1</translation>
    </message>
    <message>
        <source>Reservado 2</source>
        <translation>Reserved 2</translation>
    </message>
    <message>
        <source>Reservado 3</source>
        <translation>Reserved 3</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Tipo de objeto</source>
        <translation>Object type</translation>
    </message>
    <message>
        <source>Formula</source>
        <translation>Formula</translation>
    </message>
    <message>
        <source>Contenido inicial</source>
        <translation>Initial contents</translation>
    </message>
    <message>
        <source>Longitud</source>
        <translation>Length</translation>
    </message>
    <message>
        <source>Decimales</source>
        <translation>Decimals</translation>
    </message>
    <message>
        <source>Signo</source>
        <translation>Sign</translation>
    </message>
    <message>
        <source>Mínimo</source>
        <translation>Minimum</translation>
    </message>
    <message>
        <source>Máximo</source>
        <translation>Maximum</translation>
    </message>
    <message>
        <source>Generar clave</source>
        <translation>Generate key</translation>
    </message>
    <message>
        <source>Índice</source>
        <translation>Index</translation>
    </message>
    <message>
        <source>Partes comunes</source>
        <translation>Common parts</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Direction</translation>
    </message>
    <message>
        <source>Enlace plural</source>
        <translation>Detail link</translation>
    </message>
    <message>
        <source>Modo de buscar</source>
        <translation>Search mode</translation>
    </message>
    <message>
        <source>Resolución</source>
        <translation>Resolution</translation>
    </message>
    <message>
        <source>Columnas / Filas</source>
        <translation>Columns / Rows</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>Process</translation>
    </message>
    <message>
        <source>Formulario de alta</source>
        <translation>New record form</translation>
    </message>
    <message>
        <source>Formulario de modificación</source>
        <translation>Edit form</translation>
    </message>
    <message>
        <source>Formulario de baja</source>
        <translation>Deletion form</translation>
    </message>
    <message>
        <source>Barra de scroll</source>
        <translation>Scroll bar</translation>
    </message>
    <message>
        <source>Rejilla</source>
        <translation>Grid</translation>
    </message>
    <message>
        <source>Título</source>
        <translation>Title</translation>
    </message>
    <message>
        <source>Fuente título</source>
        <translation>Title font</translation>
    </message>
    <message>
        <source>Color título</source>
        <translation>Title color</translation>
    </message>
    <message>
        <source>Modo Leyenda</source>
        <translation>Legend mode</translation>
    </message>
    <message>
        <source>Posición leyenda</source>
        <translation>Legend position</translation>
    </message>
    <message>
        <source>Fuente leyenda</source>
        <translation>Legend font</translation>
    </message>
    <message>
        <source>Color leyenda</source>
        <translation>Legend color</translation>
    </message>
    <message>
        <source>Animación</source>
        <translation>Animation</translation>
    </message>
    <message>
        <source>Duración animación (Milisegundos)</source>
        <translation>Animation time (ms)</translation>
    </message>
    <message>
        <source>Color fondo</source>
        <translation>Background color</translation>
    </message>
    <message>
        <source>Tema</source>
        <translation>Theme</translation>
    </message>
    <message>
        <source>Máximo nº categorías</source>
        <translation>Maximum categories</translation>
    </message>
    <message>
        <source>Ordenar por</source>
        <translation>Sort by</translation>
    </message>
    <message>
        <source>Formato numérico local</source>
        <translation>Local number format</translation>
    </message>
    <message>
        <source>Margen izquierdo</source>
        <translation>Left margin</translation>
    </message>
    <message>
        <source>Margen derecho</source>
        <translation>Right margin</translation>
    </message>
    <message>
        <source>Margen superior</source>
        <translation>Top margin</translation>
    </message>
    <message>
        <source>Margen inferior</source>
        <translation>Bottom margin</translation>
    </message>
    <message>
        <source>Prioridad</source>
        <translation>Priority</translation>
    </message>
    <message>
        <source>Ancho</source>
        <translation>Width</translation>
    </message>
    <message>
        <source>Tipo de ancho</source>
        <translation>Width type</translation>
    </message>
    <message>
        <source>Ancho redimensionable</source>
        <translation>Resizable width</translation>
    </message>
    <message>
        <source>Condición de visible</source>
        <translation>Visible if</translation>
    </message>
    <message>
        <source>Contenido cabecera</source>
        <translation>Header contents</translation>
    </message>
    <message>
        <source>Fuente texto cabecera</source>
        <translation>Header text font</translation>
    </message>
    <message>
        <source>Color texto cabecera</source>
        <translation>Header text color</translation>
    </message>
    <message>
        <source>Alineamiento horizontal texto cabecera</source>
        <translation>Header horizontal alignment</translation>
    </message>
    <message>
        <source>Alineamiento vertical texto cabecera</source>
        <translation>Header vertical alignment</translation>
    </message>
    <message>
        <source>Contenido cuerpo</source>
        <translation>Body contents</translation>
    </message>
    <message>
        <source>Icono cuerpo</source>
        <translation>Body icon</translation>
    </message>
    <message>
        <source>Fuente texto cuerpo</source>
        <translation>Body text font</translation>
    </message>
    <message>
        <source>Color texto cuerpo</source>
        <translation>Body text color</translation>
    </message>
    <message>
        <source>Alineamiento horizontal texto cuerpo</source>
        <translation>Body horizontal alignment</translation>
    </message>
    <message>
        <source>Alineamiento vertical texto cuerpo</source>
        <translation>Body vertical alignment</translation>
    </message>
    <message>
        <source>Multilineas cuerpo</source>
        <translation>Multi-line body</translation>
    </message>
    <message>
        <source>Acumulador cuerpo</source>
        <translation>Body running total</translation>
    </message>
    <message>
        <source>Editable cuerpo</source>
        <translation>Editable body</translation>
    </message>
    <message>
        <source>Condición para editar cuerpo</source>
        <translation>Body editable if</translation>
    </message>
    <message>
        <source>Tipo editor cuerpo</source>
        <translation>Body editor</translation>
    </message>
    <message>
        <source>Menú de edición cuerpo</source>
        <translation>Body edit menu</translation>
    </message>
    <message>
        <source>Formato numérico cuerpo</source>
        <translation>Body number format</translation>
    </message>
    <message>
        <source>Aspecto del dibujo</source>
        <translation>Picture scaling</translation>
    </message>
    <message>
        <source>Contenido pie</source>
        <translation>Footer contents</translation>
    </message>
    <message>
        <source>Fuente texto pie</source>
        <translation>Footer text font</translation>
    </message>
    <message>
        <source>Alineamiento horizontal texto pie</source>
        <translation>Footer horizontal alignment</translation>
    </message>
    <message>
        <source>Alineamiento vertical texto pie</source>
        <translation>Footer vertical alignment</translation>
    </message>
    <message>
        <source>Formato numérico pie</source>
        <translation>Footer number format</translation>
    </message>
    <message>
        <source>Decimales pie</source>
        <translation>Footer decimals</translation>
    </message>
    <message>
        <source>Tipo contenido pie</source>
        <translation>Footer contents type</translation>
    </message>
    <message>
        <source>ToolTip</source>
        <translation>Tooltip</translation>
    </message>
    <message>
        <source>Ficha extension</source>
        <translation>Extension record</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Máscara</source>
        <translation>Mask</translation>
    </message>
    <message>
        <source>Tipo de menú de edición</source>
        <translation>Edit menu type</translation>
    </message>
    <message>
        <source>Valor incremento</source>
        <translation>Step</translation>
    </message>
    <message>
        <source>Tipo de botones</source>
        <translation>Button type</translation>
    </message>
    <message>
        <source>Prefijo</source>
        <translation>Prefix</translation>
    </message>
    <message>
        <source>Sufijo</source>
        <translation>Suffix</translation>
    </message>
    <message>
        <source>Número de decimales</source>
        <translation>Number of decimals</translation>
    </message>
    <message>
        <source>Autocompletar</source>
        <translation>Auto-complete</translation>
    </message>
    <message>
        <source>Modo de validar enlazado</source>
        <translation>Link validation</translation>
    </message>
    <message>
        <source>Vista de datos de lista</source>
        <translation>List data view</translation>
    </message>
    <message>
        <source>Tabla apuntada</source>
        <translation>Target table</translation>
    </message>
    <message>
        <source>Campo visible</source>
        <translation>Visible field</translation>
    </message>
    <message>
        <source>Asignar a contenido</source>
        <translation>Assign to the contents</translation>
    </message>
    <message>
        <source>Campo modificable</source>
        <translation>Editable field</translation>
    </message>
    <message>
        <source>Icono nulo</source>
        <translation>Null icon</translation>
    </message>
    <message>
        <source>Fuente</source>
        <translation>Font</translation>
    </message>
    <message>
        <source>Color de texto</source>
        <translation>Text color</translation>
    </message>
    <message>
        <source>Condición</source>
        <translation>Condition</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>Value</translation>
    </message>
    <message>
        <source>Mezcla</source>
        <translation>Combination</translation>
    </message>
    <message>
        <source>Condición activo</source>
        <translation>Active if</translation>
    </message>
    <message>
        <source>Grupo índices</source>
        <translation>Group of indexes</translation>
    </message>
    <message>
        <source>Índice complejo</source>
        <translation>Complex index</translation>
    </message>
    <message>
        <source>Todas las palabras</source>
        <translation>All words</translation>
    </message>
    <message>
        <source>Límite inicial</source>
        <translation>Lower limit</translation>
    </message>
    <message>
        <source>Límite final</source>
        <translation>Upper limit</translation>
    </message>
    <message>
        <source>Fórmula de condición</source>
        <translation>Condition formula</translation>
    </message>
    <message>
        <source>Color de fondo</source>
        <translation>Background color</translation>
    </message>
    <message>
        <source>Alto</source>
        <translation>Height</translation>
    </message>
    <message>
        <source>Posición X</source>
        <translation>X position</translation>
    </message>
    <message>
        <source>Posición Y</source>
        <translation>Y position</translation>
    </message>
    <message>
        <source>Seleccionable con Tab</source>
        <translation>Tab stop</translation>
    </message>
    <message>
        <source>Condición de activo</source>
        <translation>Active if</translation>
    </message>
    <message>
        <source>Solo lectura</source>
        <translation>Read only</translation>
    </message>
    <message>
        <source>Borde</source>
        <translation>Border</translation>
    </message>
    <message>
        <source>Tamaño del borde</source>
        <translation>Border size</translation>
    </message>
    <message>
        <source>Color de primer plano</source>
        <translation>Foreground color</translation>
    </message>
    <message>
        <source>Color de base</source>
        <translation>Base color</translation>
    </message>
    <message>
        <source>Color de botón</source>
        <translation>Button color</translation>
    </message>
    <message>
        <source>Color texto de botón</source>
        <translation>Button text color</translation>
    </message>
    <message>
        <source>Fondo opaco</source>
        <translation>Opaque background</translation>
    </message>
    <message>
        <source>Alineamiento horizontal</source>
        <translation>Horizontal alignment</translation>
    </message>
    <message>
        <source>Alineamiento vertical</source>
        <translation>Vertical alignment</translation>
    </message>
    <message>
        <source>Multilineas</source>
        <translation>Multi-line</translation>
    </message>
    <message>
        <source>Aspecto de dibujo</source>
        <translation>Picture scaling</translation>
    </message>
    <message>
        <source>Campo objeto</source>
        <translation>Object field</translation>
    </message>
    <message>
        <source>Orientación</source>
        <translation>Orientation</translation>
    </message>
    <message>
        <source>Barras de scroll</source>
        <translation>Scroll bars</translation>
    </message>
    <message>
        <source>Plano</source>
        <translation>Flat</translation>
    </message>
    <message>
        <source>Texto visible</source>
        <translation>Text visible</translation>
    </message>
    <message>
        <source>Opciones</source>
        <translation>Options</translation>
    </message>
    <message>
        <source>Estilos avanzados</source>
        <translation>Advanced styles</translation>
    </message>
    <message>
        <source>Tamaño de icono</source>
        <translation>Icon size</translation>
    </message>
    <message>
        <source>Botón por defecto</source>
        <translation>Default button</translation>
    </message>
    <message>
        <source>Barra de herramientas</source>
        <translation>Toolbar</translation>
    </message>
    <message>
        <source>Estilos de texto</source>
        <translation>Text styles</translation>
    </message>
    <message>
        <source>Formato</source>
        <translation>Format</translation>
    </message>
    <message>
        <source>Alineación</source>
        <translation>Alignment</translation>
    </message>
    <message>
        <source>Numeración y viñetas</source>
        <translation>Numbering and bullets</translation>
    </message>
    <message>
        <source>Evento</source>
        <translation>Event</translation>
    </message>
    <message>
        <source>Tipo de layout</source>
        <translation>Layout type</translation>
    </message>
    <message>
        <source>Espaciado</source>
        <translation>Spacing</translation>
    </message>
    <message>
        <source>Tipo de espaciador</source>
        <translation>Spacer type</translation>
    </message>
    <message>
        <source>Ancho en layout</source>
        <translation>Width in the layout</translation>
    </message>
    <message>
        <source>Alto en layout</source>
        <translation>Height in the layout</translation>
    </message>
    <message>
        <source>Tipo de menú de botón</source>
        <translation>Button menu type</translation>
    </message>
    <message>
        <source>Menú de botón</source>
        <translation>Button menu</translation>
    </message>
    <message>
        <source>Valor nominal</source>
        <translation>Nominal value</translation>
    </message>
    <message>
        <source>Valor crítico</source>
        <translation>Critical value</translation>
    </message>
    <message>
        <source>Formato local</source>
        <translation>Local format</translation>
    </message>
    <message>
        <source>Modo de carga</source>
        <translation>Loading mode</translation>
    </message>
    <message>
        <source>Campo objeto texto</source>
        <translation>Text object field</translation>
    </message>
    <message>
        <source>Campo objeto dibujo</source>
        <translation>Picture field</translation>
    </message>
    <message>
        <source>Borde izquierdo</source>
        <translation>Left border</translation>
    </message>
    <message>
        <source>Borde derecho</source>
        <translation>Right border</translation>
    </message>
    <message>
        <source>Borde arriba</source>
        <translation>Top border</translation>
    </message>
    <message>
        <source>Borde abajo</source>
        <translation>Bottom border</translation>
    </message>
    <message>
        <source>Multilíneas</source>
        <translation>Multi-line</translation>
    </message>
    <message>
        <source>Altura variable</source>
        <translation>Variable height</translation>
    </message>
    <message>
        <source>Puede partirse</source>
        <translation>Can be split</translation>
    </message>
    <message>
        <source>Evitar ser último al partir sección</source>
        <translation>Never last at a section break</translation>
    </message>
    <message>
        <source>Tipo de figura</source>
        <translation>Shape type</translation>
    </message>
    <message>
        <source>Tamaño de línea</source>
        <translation>Line size</translation>
    </message>
    <message>
        <source>Tipo de código de barras</source>
        <translation>Barcode type</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>Image</translation>
    </message>
    <message>
        <source>Configuración WIN</source>
        <translation>WIN settings</translation>
    </message>
    <message>
        <source>Configuración POSIX</source>
        <translation>POSIX settings</translation>
    </message>
    <message>
        <source>Convención</source>
        <translation>Convention</translation>
    </message>
    <message>
        <source>Retorno</source>
        <translation>Return value</translation>
    </message>
    <message>
        <source>Posición</source>
        <translation>Position</translation>
    </message>
    <message>
        <source>Modo de aparcar</source>
        <translation>Docking mode</translation>
    </message>
    <message>
        <source>Condición de visible inicial</source>
        <translation>Visible at first if</translation>
    </message>
    <message>
        <source>Tipo ventana</source>
        <translation>Window type</translation>
    </message>
    <message>
        <source>Tabla origen</source>
        <translation>Source table</translation>
    </message>
    <message>
        <source>Tipo categoria</source>
        <translation>Category type</translation>
    </message>
    <message>
        <source>Etiquetas visibles</source>
        <translation>Labels visible</translation>
    </message>
    <message>
        <source>Fuente etiquetas</source>
        <translation>Label font</translation>
    </message>
    <message>
        <source>Color etiquetas</source>
        <translation>Label color</translation>
    </message>
    <message>
        <source>Ángulo etiquetas</source>
        <translation>Label angle</translation>
    </message>
    <message>
        <source>Prefijo etiquetas</source>
        <translation>Label prefix</translation>
    </message>
    <message>
        <source>Sufijo etiquetas</source>
        <translation>Label suffix</translation>
    </message>
    <message>
        <source>Decimales etiquetas</source>
        <translation>Label decimals</translation>
    </message>
    <message>
        <source>Máscara fecha etiquetas</source>
        <translation>Label date mask</translation>
    </message>
    <message>
        <source>Estilo línea</source>
        <translation>Line style</translation>
    </message>
    <message>
        <source>Color linea</source>
        <translation>Line color</translation>
    </message>
    <message>
        <source>Tamaño línea</source>
        <translation>Line size</translation>
    </message>
    <message>
        <source>Número líneas rejilla</source>
        <translation>Number of grid lines</translation>
    </message>
    <message>
        <source>Estilo línea rejilla</source>
        <translation>Grid line style</translation>
    </message>
    <message>
        <source>Color rejilla</source>
        <translation>Grid color</translation>
    </message>
    <message>
        <source>Tamaño línea rejilla</source>
        <translation>Grid line size</translation>
    </message>
    <message>
        <source>Número líneas menores</source>
        <translation>Number of minor lines</translation>
    </message>
    <message>
        <source>Estilo línea menor</source>
        <translation>Minor line style</translation>
    </message>
    <message>
        <source>Color línea menor</source>
        <translation>Minor line color</translation>
    </message>
    <message>
        <source>Tamaño línea menor</source>
        <translation>Minor line size</translation>
    </message>
    <message>
        <source>Alineamiento</source>
        <translation>Alignment</translation>
    </message>
    <message>
        <source>Invertir</source>
        <translation>Reverse</translation>
    </message>
    <message>
        <source>Imagen de fondo</source>
        <translation>Background image</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>Styles</translation>
    </message>
    <message>
        <source>Posición Z</source>
        <translation>Z position</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>Table</translation>
    </message>
    <message>
        <source>Color de fuente</source>
        <translation>Font color</translation>
    </message>
    <message>
        <source>Color de línea</source>
        <translation>Line color</translation>
    </message>
    <message>
        <source>Grosor de línea</source>
        <translation>Line thickness</translation>
    </message>
    <message>
        <source>Señal</source>
        <translation>Signal</translation>
    </message>
    <message>
        <source>Lenguaje</source>
        <translation>Language</translation>
    </message>
    <message>
        <source>Script</source>
        <translation>Script</translation>
    </message>
    <message>
        <source>Campo Puntero</source>
        <translation>Pointer field</translation>
    </message>
    <message>
        <source>Alta ficha principal</source>
        <translation>New main record</translation>
    </message>
    <message>
        <source>Baja ficha principal</source>
        <translation>Delete main record</translation>
    </message>
    <message>
        <source>Modificación ficha principal</source>
        <translation>Change main record</translation>
    </message>
    <message>
        <source>Nombre del fichero</source>
        <translation>File name</translation>
    </message>
    <message>
        <source>Plataforma</source>
        <translation>Platform</translation>
    </message>
    <message>
        <source>Siempre cuadro de diálogo</source>
        <translation>Always a dialog</translation>
    </message>
    <message>
        <source>Especial para búsquedas</source>
        <translation>Special for searches</translation>
    </message>
    <message>
        <source>Título opcional</source>
        <translation>Optional title</translation>
    </message>
    <message>
        <source>Centrar</source>
        <translation>Center</translation>
    </message>
    <message>
        <source>Dibujo de fondo</source>
        <translation>Background image</translation>
    </message>
    <message>
        <source>Fichero script qml</source>
        <translation>QML script file</translation>
    </message>
    <message>
        <source>Redimensionamiento</source>
        <translation>Resizing</translation>
    </message>
    <message>
        <source>Parámetro 1</source>
        <translation>Parameter 1</translation>
    </message>
    <message>
        <source>Parámetro 2</source>
        <translation>Parameter 2</translation>
    </message>
    <message>
        <source>Parámetro 3</source>
        <translation>Parameter 3</translation>
    </message>
    <message>
        <source>Parámetro 4</source>
        <translation>Parameter 4</translation>
    </message>
    <message>
        <source>Parámetro 5</source>
        <translation>Parameter 5</translation>
    </message>
    <message>
        <source>Parámetro 6</source>
        <translation>Parameter 6</translation>
    </message>
    <message>
        <source>Parámetro 7</source>
        <translation>Parameter 7</translation>
    </message>
    <message>
        <source>Parámetro 8</source>
        <translation>Parameter 8</translation>
    </message>
    <message>
        <source>Parámetro 9</source>
        <translation>Parameter 9</translation>
    </message>
    <message>
        <source>Parámetro 10</source>
        <translation>Parameter 10</translation>
    </message>
    <message>
        <source>Tipo de indice</source>
        <translation>Index type</translation>
    </message>
    <message>
        <source>Condición para indexar</source>
        <translation>Index if</translation>
    </message>
    <message>
        <source>Lista negra</source>
        <translation>Blacklist</translation>
    </message>
    <message>
        <source>Número de claves</source>
        <translation>Number of keys</translation>
    </message>
    <message>
        <source>Número de partes</source>
        <translation>Number of parts</translation>
    </message>
    <message>
        <source>Longitud de la clave</source>
        <translation>Key length</translation>
    </message>
    <message>
        <source>Tabla para busquedas</source>
        <translation>Table for searches</translation>
    </message>
    <message>
        <source>Resolución dir</source>
        <translation>Address resolution</translation>
    </message>
    <message>
        <source>Formulario de personalización</source>
        <translation>Customization form</translation>
    </message>
    <message>
        <source>Salida por defecto</source>
        <translation>Default output</translation>
    </message>
    <message>
        <source>Impresora lógica</source>
        <translation>Logical printer</translation>
    </message>
    <message>
        <source>Ruta del fichero</source>
        <translation>File path</translation>
    </message>
    <message>
        <source>Resolucion PDF/PS</source>
        <translation>PDF/PS resolution</translation>
    </message>
    <message>
        <source>Tamaño de papel</source>
        <translation>Paper size</translation>
    </message>
    <message>
        <source>Margen</source>
        <translation>Margin</translation>
    </message>
    <message>
        <source>Centrado horizontal</source>
        <translation>Centered horizontally</translation>
    </message>
    <message>
        <source>Columnas de detalle</source>
        <translation>Detail columns</translation>
    </message>
    <message>
        <source>Aspecto de Dibujo</source>
        <translation>Picture scaling</translation>
    </message>
    <message>
        <source>Modo de presentación preliminar</source>
        <translation>Preview mode</translation>
    </message>
    <message>
        <source>Zoom en presentación preliminar</source>
        <translation>Preview zoom</translation>
    </message>
    <message>
        <source>Punto de inserción</source>
        <translation>Insertion point</translation>
    </message>
    <message>
        <source>Tablas de extensión</source>
        <translation>Extension tables</translation>
    </message>
    <message>
        <source>Icono botón alta</source>
        <translation>New button icon</translation>
    </message>
    <message>
        <source>Icono botón baja</source>
        <translation>Delete button icon</translation>
    </message>
    <message>
        <source>Desactivada</source>
        <translation>Disabled</translation>
    </message>
    <message>
        <source>Menú</source>
        <translation>Menu</translation>
    </message>
    <message>
        <source>Menú en stock</source>
        <translation>Stock menu</translation>
    </message>
    <message>
        <source>Modo vista</source>
        <translation>View mode</translation>
    </message>
    <message>
        <source>Wrapping</source>
        <translation>Wrapping</translation>
    </message>
    <message>
        <source>Todos los índices</source>
        <translation>All indexes</translation>
    </message>
    <message>
        <source>Formulario principal</source>
        <translation>Main form</translation>
    </message>
    <message>
        <source>Modo de arranque</source>
        <translation>Start mode</translation>
    </message>
    <message>
        <source>Menú principal</source>
        <translation>Main menu</translation>
    </message>
    <message>
        <source>Alto del ítem</source>
        <translation>Item height</translation>
    </message>
    <message>
        <source>Zoom inicial</source>
        <translation>Initial zoom</translation>
    </message>
    <message>
        <source>Proceso sincronizador</source>
        <translation>Synchronizing process</translation>
    </message>
    <message>
        <source>Longitud real</source>
        <translation>Real length</translation>
    </message>
    <message>
        <source>Conversión</source>
        <translation>Conversion</translation>
    </message>
    <message>
        <source>Destino</source>
        <translation>Destination</translation>
    </message>
    <message>
        <source>Tabla destino</source>
        <translation>Destination table</translation>
    </message>
    <message>
        <source>Fichero script</source>
        <translation>Script file</translation>
    </message>
    <message>
        <source>Fórmula puerto de escucha</source>
        <translation>Listening port formula</translation>
    </message>
    <message>
        <source>Multiselección</source>
        <translation>Multiple selection</translation>
    </message>
    <message>
        <source>Modo ver cabeceras</source>
        <translation>Headers to show</translation>
    </message>
    <message>
        <source>Cabecera vertical on/off</source>
        <translation>Vertical header on/off</translation>
    </message>
    <message>
        <source>Editable</source>
        <translation>Editable</translation>
    </message>
    <message>
        <source>Alto de cabecera</source>
        <translation>Header height</translation>
    </message>
    <message>
        <source>Color de cara de cabecera</source>
        <translation>Header face color</translation>
    </message>
    <message>
        <source>Color de luz de cabecera</source>
        <translation>Header light color</translation>
    </message>
    <message>
        <source>Color de sombra de cabecera</source>
        <translation>Header shadow color</translation>
    </message>
    <message>
        <source>Alto de cuerpo</source>
        <translation>Body height</translation>
    </message>
    <message>
        <source>Color de fondo de cuerpo</source>
        <translation>Body background</translation>
    </message>
    <message>
        <source>Color de fondo par de cuerpo</source>
        <translation>Even row background</translation>
    </message>
    <message>
        <source>Mostrar lineas de rejilla</source>
        <translation>Show grid lines</translation>
    </message>
    <message>
        <source>Color de lineas de rejilla</source>
        <translation>Grid line color</translation>
    </message>
    <message>
        <source>Pie activo</source>
        <translation>Footer active</translation>
    </message>
    <message>
        <source>Alto de pie</source>
        <translation>Footer height</translation>
    </message>
    <message>
        <source>Color de fondo de pie</source>
        <translation>Footer background</translation>
    </message>
    <message>
        <source>Longitud de columnas</source>
        <translation>Column length</translation>
    </message>
    <message>
        <source>Tipo de sección</source>
        <translation>Section type</translation>
    </message>
    <message>
        <source>Salto de página</source>
        <translation>Page break</translation>
    </message>
    <message>
        <source>Tipo serie</source>
        <translation>Series type</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>Category</translation>
    </message>
    <message>
        <source>Color serie (hexadecimal)</source>
        <translation>Series color (hex)</translation>
    </message>
    <message>
        <source>Tipo categoría</source>
        <translation>Category type</translation>
    </message>
    <message>
        <source>Texto categoría</source>
        <translation>Category text</translation>
    </message>
    <message>
        <source>Texto agrupamiento</source>
        <translation>Group text</translation>
    </message>
    <message>
        <source>Visibilidad etiquetas</source>
        <translation>Labels visible</translation>
    </message>
    <message>
        <source>Modo visibilidad etiquetas</source>
        <translation>Label visibility mode</translation>
    </message>
    <message>
        <source>Diámetro interior tarta (%)</source>
        <translation>Pie inner diameter (%)</translation>
    </message>
    <message>
        <source>Ancho barra</source>
        <translation>Bar width</translation>
    </message>
    <message>
        <source>Condición visible</source>
        <translation>Visible if</translation>
    </message>
    <message>
        <source>Resolución de partes del índice</source>
        <translation>Index part resolution</translation>
    </message>
    <message>
        <source>Svg</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Tipo de control</source>
        <translation>Control type</translation>
    </message>
    <message>
        <source>SVG 1</source>
        <translation>SVG 1</translation>
    </message>
    <message>
        <source>SVG 2</source>
        <translation>SVG 2</translation>
    </message>
    <message>
        <source>SVG 3</source>
        <translation>SVG 3</translation>
    </message>
    <message>
        <source>SVG 4</source>
        <translation>SVG 4</translation>
    </message>
    <message>
        <source>SVG 5</source>
        <translation>SVG 5</translation>
    </message>
    <message>
        <source>SVG 6</source>
        <translation>SVG 6</translation>
    </message>
    <message>
        <source>SVG 7</source>
        <translation>SVG 7</translation>
    </message>
    <message>
        <source>SVG 8</source>
        <translation>SVG 8</translation>
    </message>
    <message>
        <source>SVG 9</source>
        <translation>SVG 9</translation>
    </message>
    <message>
        <source>SVG 10</source>
        <translation>SVG 10</translation>
    </message>
    <message>
        <source>SVG 11</source>
        <translation>SVG 11</translation>
    </message>
    <message>
        <source>SVG 12</source>
        <translation>SVG 12</translation>
    </message>
    <message>
        <source>SVG 13</source>
        <translation>SVG 13</translation>
    </message>
    <message>
        <source>SVG 14</source>
        <translation>SVG 14</translation>
    </message>
    <message>
        <source>SVG 15</source>
        <translation>SVG 15</translation>
    </message>
    <message>
        <source>SVG 16</source>
        <translation>SVG 16</translation>
    </message>
    <message>
        <source>Origen x</source>
        <translation>X origin</translation>
    </message>
    <message>
        <source>Origen y</source>
        <translation>Y origin</translation>
    </message>
    <message>
        <source>Angulo inicio</source>
        <translation>Start angle</translation>
    </message>
    <message>
        <source>Angulo final</source>
        <translation>End angle</translation>
    </message>
    <message>
        <source>Nombre singular</source>
        <translation>Singular name</translation>
    </message>
    <message>
        <source>Tabla de datos padre</source>
        <translation>Parent data table</translation>
    </message>
    <message>
        <source>Reside en</source>
        <translation>Stored in</translation>
    </message>
    <message>
        <source>Longitud del registro</source>
        <translation>Record length</translation>
    </message>
    <message>
        <source>Número de campos</source>
        <translation>Number of fields</translation>
    </message>
    <message>
        <source>Número de indices</source>
        <translation>Number of indexes</translation>
    </message>
    <message>
        <source>Alineamiento horizontal texto</source>
        <translation>Text horizontal alignment</translation>
    </message>
    <message>
        <source>Alineamiento vertical texto</source>
        <translation>Text vertical alignment</translation>
    </message>
    <message>
        <source>Banda madre</source>
        <translation>Parent band</translation>
    </message>
    <message>
        <source>Modo elipsis</source>
        <translation>Ellipsis mode</translation>
    </message>
    <message>
        <source>Aspecto icono</source>
        <translation>Icon scaling</translation>
    </message>
    <message>
        <source>Editor: tipo</source>
        <translation>Editor: type</translation>
    </message>
    <message>
        <source>Editor: modo foco</source>
        <translation>Editor: focus mode</translation>
    </message>
    <message>
        <source>Editor: siempre visible</source>
        <translation>Editor: always visible</translation>
    </message>
    <message>
        <source>Editor: auto seleccion</source>
        <translation>Editor: selects all</translation>
    </message>
    <message>
        <source>Pie: tipo de cálculo</source>
        <translation>Footer: type of calculation</translation>
    </message>
    <message>
        <source>Grupo: tipo de cálculo</source>
        <translation>Group: type of calculation</translation>
    </message>
    <message>
        <source>Fijar horizontalmente</source>
        <translation>Fixed horizontally</translation>
    </message>
    <message>
        <source>Row index</source>
        <translation>Row index</translation>
    </message>
    <message>
        <source>Row span</source>
        <translation>Row span</translation>
    </message>
    <message>
        <source>Número de grupo</source>
        <translation>Group number</translation>
    </message>
    <message>
        <source>Valor mínimo</source>
        <translation>Minimum value</translation>
    </message>
    <message>
        <source>Valor máximo</source>
        <translation>Maximum value</translation>
    </message>
    <message>
        <source>Cabecera de grupos</source>
        <translation>Group header</translation>
    </message>
    <message>
        <source>Cabecera de columnas</source>
        <translation>Column header</translation>
    </message>
    <message>
        <source>Auto anchura</source>
        <translation>Automatic width</translation>
    </message>
    <message>
        <source>Auto altura</source>
        <translation>Automatic height</translation>
    </message>
    <message>
        <source>Alto de celdas</source>
        <translation>Cell height</translation>
    </message>
    <message>
        <source>Fast scroll</source>
        <translation>Fast scrolling</translation>
    </message>
    <message>
        <source>Estilo de grupos</source>
        <translation>Group style</translation>
    </message>
    <message>
        <source>Alto de grupos</source>
        <translation>Group height</translation>
    </message>
    <message>
        <source>Pie de rejilla visible</source>
        <translation>Grid footer visible</translation>
    </message>
    <message>
        <source>Pie de grupo visible</source>
        <translation>Group footer visible</translation>
    </message>
    <message>
        <source>Estilo lineas de rejilla</source>
        <translation>Grid line style</translation>
    </message>
    <message>
        <source>Grosor lineas de rejilla</source>
        <translation>Grid line thickness</translation>
    </message>
    <message>
        <source>Color lineas de rejilla</source>
        <translation>Grid line color</translation>
    </message>
    <message>
        <source>Alternar colores lineas de datos</source>
        <translation>Alternate row colors</translation>
    </message>
    <message>
        <source>Tamaño del icono</source>
        <translation>Icon size</translation>
    </message>
    <message>
        <source>Campo nuevo</source>
        <translation>New field</translation>
    </message>
    <message>
        <source>Campo viejo</source>
        <translation>Old field</translation>
    </message>
    <message>
        <source>Formulario destino</source>
        <translation>Destination form</translation>
    </message>
    <message>
        <source>Resolución de campos en destino</source>
        <translation>Destination field resolution</translation>
    </message>
    <message>
        <source>Usar contenido inicial en destino</source>
        <translation>Use destination&apos;s initial contents</translation>
    </message>
    <message>
        <source>Formulario de petición de datos</source>
        <translation>Data request form</translation>
    </message>
    <message>
        <source>Formulario de la tabla maestra</source>
        <translation>Master table form</translation>
    </message>
    <message>
        <source>Alta de maestro en destino</source>
        <translation>New master in destination</translation>
    </message>
    <message>
        <source>Campo enlazado a tabla maestra en destino</source>
        <translation>Destination&apos;s link to the master</translation>
    </message>
    <message>
        <source>Nombre del role</source>
        <translation>Role name</translation>
    </message>
    <message>
        <source>Persistencia</source>
        <translation>Persistence</translation>
    </message>
    <message>
        <source>Array</source>
        <translation>Array</translation>
    </message>
    <message>
        <source>Dimensiones</source>
        <translation>Dimensions</translation>
    </message>
    <message>
        <source>Formularios</source>
        <translation>Forms</translation>
    </message>
    <message>
        <source>FORMULARIO</source>
        <translation>FORM</translation>
    </message>
    <message>
        <source>Formulario QML</source>
        <translation>QML form</translation>
    </message>
    <message>
        <source>Formularios QML</source>
        <translation>QML forms</translation>
    </message>
    <message>
        <source>FORM-QML</source>
        <translation>FORM-QML</translation>
    </message>
    <message>
        <source>Función</source>
        <translation>Function</translation>
    </message>
    <message>
        <source>Funciones</source>
        <translation>Functions</translation>
    </message>
    <message>
        <source>FUNCION</source>
        <translation>FUNCTION</translation>
    </message>
    <message>
        <source>Enlaces plurales</source>
        <translation>Detail links</translation>
    </message>
    <message>
        <source>HISTORICO</source>
        <translation>DETAILS</translation>
    </message>
    <message>
        <source>Impresoras lógicas</source>
        <translation>Logical printers</translation>
    </message>
    <message>
        <source>IMPRESORA</source>
        <translation>PRINTER</translation>
    </message>
    <message>
        <source>Índices</source>
        <translation>Indexes</translation>
    </message>
    <message>
        <source>INDICE</source>
        <translation>INDEX</translation>
    </message>
    <message>
        <source>Índices complejos</source>
        <translation>Complex indexes</translation>
    </message>
    <message>
        <source>INDICECO</source>
        <translation>COMPLEXINDEX</translation>
    </message>
    <message>
        <source>Indice de localizador</source>
        <translation>Index of a locator</translation>
    </message>
    <message>
        <source>Indices de localizador</source>
        <translation>Indexes of locators</translation>
    </message>
    <message>
        <source>INDLOC</source>
        <translation>LOCATORINDEX</translation>
    </message>
    <message>
        <source>Informe</source>
        <translation>Report</translation>
    </message>
    <message>
        <source>Informes</source>
        <translation>Reports</translation>
    </message>
    <message>
        <source>INFORME</source>
        <translation>REPORT</translation>
    </message>
    <message>
        <source>Inserción</source>
        <translation>Insertion</translation>
    </message>
    <message>
        <source>Inserciones</source>
        <translation>Insertions</translation>
    </message>
    <message>
        <source>INSERT</source>
        <translation>INSERT</translation>
    </message>
    <message>
        <source>Instrucción</source>
        <translation>Instruction</translation>
    </message>
    <message>
        <source>Instrucciones</source>
        <translation>Instructions</translation>
    </message>
    <message>
        <source>1</source>
        <translation>1</translation>
    </message>
    <message>
        <source>Intercomunicador</source>
        <translation>Intercom</translation>
    </message>
    <message>
        <source>Intercomunicadores</source>
        <translation>Intercoms</translation>
    </message>
    <message>
        <source>INTERCOM</source>
        <translation>INTERCOM</translation>
    </message>
    <message>
        <source>Lanzador de acción</source>
        <translation>Action launcher</translation>
    </message>
    <message>
        <source>Lanzadores de acción</source>
        <translation>Action launchers</translation>
    </message>
    <message>
        <source>LANZADORACCION</source>
        <translation>LAUNCHER</translation>
    </message>
    <message>
        <source>ListView</source>
        <translation>List view</translation>
    </message>
    <message>
        <source>ListViews</source>
        <translation>List views</translation>
    </message>
    <message>
        <source>LISTVIEW</source>
        <translation>LISTVIEW</translation>
    </message>
    <message>
        <source>Localizador</source>
        <translation>Locator</translation>
    </message>
    <message>
        <source>Localizadores</source>
        <translation>Locators</translation>
    </message>
    <message>
        <source>LOCALIZADOR</source>
        <translation>LOCATOR</translation>
    </message>
    <message>
        <source>Lupa</source>
        <translation>Filter</translation>
    </message>
    <message>
        <source>Lupas</source>
        <translation>Filters</translation>
    </message>
    <message>
        <source>LUPA</source>
        <translation>FILTER</translation>
    </message>
    <message>
        <source>Marco</source>
        <translation>Frame</translation>
    </message>
    <message>
        <source>Marcos</source>
        <translation>Frames</translation>
    </message>
    <message>
        <source>MARCO</source>
        <translation>FRAME</translation>
    </message>
    <message>
        <source>Menús</source>
        <translation>Menus</translation>
    </message>
    <message>
        <source>MENU</source>
        <translation>MENU</translation>
    </message>
    <message>
        <source>Menú arbolado</source>
        <translation>Tree menu</translation>
    </message>
    <message>
        <source>Menús arbolados</source>
        <translation>Tree menus</translation>
    </message>
    <message>
        <source>MENUARBOL</source>
        <translation>TREEMENU</translation>
    </message>
    <message>
        <source>Multipanel</source>
        <translation>Multi-panel</translation>
    </message>
    <message>
        <source>Multipaneles</source>
        <translation>Multi-panels</translation>
    </message>
    <message>
        <source>MULTIPANEL</source>
        <translation>MULTIPANEL</translation>
    </message>
    <message>
        <source>MultiVista</source>
        <translation>Multi-view</translation>
    </message>
    <message>
        <source>MultiVistas</source>
        <translation>Multi-views</translation>
    </message>
    <message>
        <source>MULTIVISTA</source>
        <translation>MULTIVIEW</translation>
    </message>
    <message>
        <source>Parte índice</source>
        <translation>Index part</translation>
    </message>
    <message>
        <source>Partes índice</source>
        <translation>Index parts</translation>
    </message>
    <message>
        <source>Parte índice complejo</source>
        <translation>Complex index part</translation>
    </message>
    <message>
        <source>Partes índice complejo</source>
        <translation>Complex index parts</translation>
    </message>
    <message>
        <source>PARTEINDCOM</source>
        <translation>INDEXPART</translation>
    </message>
    <message>
        <source>Procesos</source>
        <translation>Processes</translation>
    </message>
    <message>
        <source>PROCESO</source>
        <translation>PROCESS</translation>
    </message>
    <message>
        <source>Protocolo TCP/IP</source>
        <translation>TCP/IP protocol</translation>
    </message>
    <message>
        <source>Protocolos TCP/IP</source>
        <translation>TCP/IP protocols</translation>
    </message>
    <message>
        <source>TCP</source>
        <translation>TCP</translation>
    </message>
    <message>
        <source>Protocolo UDP/IP</source>
        <translation>UDP/IP protocol</translation>
    </message>
    <message>
        <source>Protocolos UDP/IP</source>
        <translation>UDP/IP protocols</translation>
    </message>
    <message>
        <source>UDP</source>
        <translation>UDP</translation>
    </message>
    <message>
        <source>Lista QML</source>
        <translation>QML list</translation>
    </message>
    <message>
        <source>Listas QML</source>
        <translation>QML lists</translation>
    </message>
    <message>
        <source>LISTAQML</source>
        <translation>QMLLIST</translation>
    </message>
    <message>
        <source>Rejillas</source>
        <translation>Grids</translation>
    </message>
    <message>
        <source>REJILLA</source>
        <translation>GRID</translation>
    </message>
    <message>
        <source>Sección</source>
        <translation>Section</translation>
    </message>
    <message>
        <source>Secciones</source>
        <translation>Sections</translation>
    </message>
    <message>
        <source>SECCION</source>
        <translation>SECTION</translation>
    </message>
    <message>
        <source>Serie</source>
        <translation>Series</translation>
    </message>
    <message>
        <source>Series</source>
        <translation>Series</translation>
    </message>
    <message>
        <source>SERIE</source>
        <translation>SERIES</translation>
    </message>
    <message>
        <source>Subcontrol</source>
        <translation>Subcontrol</translation>
    </message>
    <message>
        <source>Subcontroles</source>
        <translation>Subcontrols</translation>
    </message>
    <message>
        <source>SUBCONTROL</source>
        <translation>SUBCONTROL</translation>
    </message>
    <message>
        <source>Subindexador</source>
        <translation>Subindexer</translation>
    </message>
    <message>
        <source>Subindexadores</source>
        <translation>Subindexers</translation>
    </message>
    <message>
        <source>SUBINDEXADOR</source>
        <translation>SUBINDEXER</translation>
    </message>
    <message>
        <source>Imagen Svg</source>
        <translation>SVG image</translation>
    </message>
    <message>
        <source>Imagenes Svg</source>
        <translation>SVG images</translation>
    </message>
    <message>
        <source>SVG</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Control Svg</source>
        <translation>SVG control</translation>
    </message>
    <message>
        <source>Controles Svg</source>
        <translation>SVG controls</translation>
    </message>
    <message>
        <source>SVGCONTROL</source>
        <translation>SVGCONTROL</translation>
    </message>
    <message>
        <source>Tablas</source>
        <translation>Tables</translation>
    </message>
    <message>
        <source>TABLA</source>
        <translation>TABLE</translation>
    </message>
    <message>
        <source>Tabla estática</source>
        <translation>Static table</translation>
    </message>
    <message>
        <source>Tablas estáticas</source>
        <translation>Static tables</translation>
    </message>
    <message>
        <source>TABLEST</source>
        <translation>STATICTABLE</translation>
    </message>
    <message>
        <source>Ítem tabla estática</source>
        <translation>Item of a static table</translation>
    </message>
    <message>
        <source>Ítems tabla estática</source>
        <translation>Items of static tables</translation>
    </message>
    <message>
        <source>Banda</source>
        <translation>Band</translation>
    </message>
    <message>
        <source>Bandas</source>
        <translation>Bands</translation>
    </message>
    <message>
        <source>BANDA</source>
        <translation>BAND</translation>
    </message>
    <message>
        <source>Rejilla avanzada</source>
        <translation>Advanced grid</translation>
    </message>
    <message>
        <source>Rejillas avanzadas</source>
        <translation>Advanced grids</translation>
    </message>
    <message>
        <source>REJILLAAVANZADA</source>
        <translation>ADVANCEDGRID</translation>
    </message>
    <message>
        <source>Toolbars</source>
        <translation>Toolbars</translation>
    </message>
    <message>
        <source>TOOLBAR</source>
        <translation>TOOLBAR</translation>
    </message>
    <message>
        <source>Traspaso de campo</source>
        <translation>Transfer of a field</translation>
    </message>
    <message>
        <source>Traspasos de campos</source>
        <translation>Transfers of fields</translation>
    </message>
    <message>
        <source>TRASPASOCAMPO</source>
        <translation>FIELDTRANSFER</translation>
    </message>
    <message>
        <source>Trigger</source>
        <translation>Trigger</translation>
    </message>
    <message>
        <source>Triggers</source>
        <translation>Triggers</translation>
    </message>
    <message>
        <source>TRIGGER</source>
        <translation>TRIGGER</translation>
    </message>
    <message>
        <source>Tubo de ficha</source>
        <translation>Record pipe</translation>
    </message>
    <message>
        <source>Tubos de ficha</source>
        <translation>Record pipes</translation>
    </message>
    <message>
        <source>TUBOFICH</source>
        <translation>RECORDPIPE</translation>
    </message>
    <message>
        <source>Tubo de lista</source>
        <translation>List pipe</translation>
    </message>
    <message>
        <source>Tubos de lista</source>
        <translation>List pipes</translation>
    </message>
    <message>
        <source>TUBOLIST</source>
        <translation>LISTPIPE</translation>
    </message>
    <message>
        <source>UserRole</source>
        <translation>User role</translation>
    </message>
    <message>
        <source>UserRoles</source>
        <translation>User roles</translation>
    </message>
    <message>
        <source>USERROLE</source>
        <translation>USERROLE</translation>
    </message>
    <message>
        <source>Variables</source>
        <translation>Variables</translation>
    </message>
    <message>
        <source>VARIABLE</source>
        <translation>VARIABLE</translation>
    </message>
    <message>
        <source>Privado</source>
        <translation>Private</translation>
    </message>
    <message>
        <source>Heredable</source>
        <translation>Inheritable</translation>
    </message>
    <message>
        <source>Arrastrable para copiar</source>
        <translation>Can be dragged to copy</translation>
    </message>
    <message>
        <source>Arrastrable para mover</source>
        <translation>Can be dragged to move</translation>
    </message>
    <message>
        <source>Ejecutable en remoto</source>
        <translation>Can run remotely</translation>
    </message>
    <message>
        <source>Accesible web</source>
        <translation>Accessible from the web</translation>
    </message>
    <message>
        <source>Bloqueo duro</source>
        <translation>Hard lock</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Simple-click dispara</source>
        <translation>A single click triggers</translation>
    </message>
    <message>
        <source>Debug: punto interrupción</source>
        <translation>Debug: breakpoint</translation>
    </message>
    <message>
        <source>Solo una rama abierta</source>
        <translation>Only one branch open</translation>
    </message>
    <message>
        <source>Sin barra de título (solo diálogos)</source>
        <translation>Without title bar (dialogs only)</translation>
    </message>
    <message>
        <source>Sin menú de sistema</source>
        <translation>Without system menu</translation>
    </message>
    <message>
        <source>Sin botón minimizar</source>
        <translation>Without minimize button</translation>
    </message>
    <message>
        <source>Sin botón maximizar</source>
        <translation>Without maximize button</translation>
    </message>
    <message>
        <source>Sin botón cerrar</source>
        <translation>Without close button</translation>
    </message>
    <message>
        <source>Retardo señal valueChanged</source>
        <translation>Delay of the valueChanged signal</translation>
    </message>
    <message>
        <source>El proyecto %1 no tiene %2 %3</source>
        <translation>The project %1 has no %2 %3</translation>
    </message>
    <message>
        <source>%1 inexistente</source>
        <translation>%1 does not exist</translation>
    </message>
    <message>
        <source>%1
Parte nº %2 inexistente: %3</source>
        <translation>%1
Part %2 does not exist: %3</translation>
    </message>
    <message>
        <source>%1 %2 no heredado</source>
        <translation>%1 %2 is not inherited</translation>
    </message>
    <message>
        <source>%1 inexistente: %2</source>
        <translation>%1 does not exist: %2</translation>
    </message>
    <message>
        <source>sin tabla</source>
        <translation>without table</translation>
    </message>
    <message>
        <source>Tabla inexistente: %2</source>
        <translation>The table does not exist: %2</translation>
    </message>
    <message>
        <source>Sin objeto</source>
        <translation>No object</translation>
    </message>
    <message>
        <source>Nº %1 / %2</source>
        <translation>No. %1 / %2</translation>
    </message>
    <message>
        <source>inexistente</source>
        <translation>does not exist</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>El campo interviene en esta fórmula o en la de uno de los campos que intervienen (recursivo)</source>
        <translation>The field takes part in this formula or in that of one of its fields (recursive)</translation>
    </message>
    <message>
        <source>Ninguna</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Las %1 primeras partes han de ser de la misma longitud</source>
        <translation>The first %1 parts must have the same length</translation>
    </message>
    <message>
        <source>Tabla inexistente %1</source>
        <translation>The table %1 does not exist</translation>
    </message>
    <message>
        <source>El campo ha de apuntar a la tabla %1</source>
        <translation>The field must point to the table %1</translation>
    </message>
    <message>
        <source>la tabla del subformulario no es la adecuada</source>
        <translation>the table of the subform does not fit</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que la búsqueda</source>
        <translation>It does not belong to the table of the search</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que la lupa</source>
        <translation>It does not belong to the table of the filter</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que el localizador</source>
        <translation>It does not belong to the table of the locator</translation>
    </message>
    <message>
        <source>La señal Contents Changed del control Visor HTML está obsoleta</source>
        <translation>The Contents Changed signal of the HTML viewer is obsolete</translation>
    </message>
    <message>
        <source>El grupo de comandos APIKOR está obsoleto aunque todavía operativo.</source>
        <translation>The APIKOR group of commands is obsolete, though it still works.</translation>
    </message>
    <message>
        <source>El grupo de comandos Scripts está obsoleto aunque todavía operativo.</source>
        <translation>The Scripts group of commands is obsolete, though it still works.</translation>
    </message>
    <message>
        <source>El comando en stock para acciones Página web con inspector está obsoleto</source>
        <translation>The stock action Web page with inspector is obsolete</translation>
    </message>
    <message>
        <source>Identificador</source>
        <translation>Identifier</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Comentarios</source>
        <translation>Comments</translation>
    </message>
    <message>
        <source>Tabla asociada</source>
        <translation>Associated table</translation>
    </message>
    <message>
        <source>No puede usarse con este origen: %1</source>
        <translation>Can&apos;t be used with this source: %1</translation>
    </message>
    <message>
        <source>Lee datos de otra tabla: cuando cambien, el total dejará de ser cierto. Guárdelos en un campo de esta</source>
        <translation>It reads data of another table: when they change, the total is no longer true. Keep them in a field of this one</translation>
    </message>
    <message>
        <source>Fichero inexistente: %1</source>
        <translation>File not found: %1</translation>
    </message>
    <message>
        <source>%1 no tiene ningún botón &quot;Eliminar&quot;</source>
        <translation>%1 has no button &quot;Delete&quot;</translation>
    </message>
    <message>
        <source>Hay códigos de %1 que no caben: el más largo tiene %2</source>
        <translation>Some codes of %1 do not fit: the longest has %2</translation>
    </message>
    <message>
        <source>Ha de estar dentro del &quot;Fichero: Abrir&quot; de su fichero</source>
        <translation>It must stand inside the &quot;File: Open&quot; of its file</translation>
    </message>
    <message>
        <source>El servidor no ve las tablas en memoria: este índice no encontrará nada</source>
        <translation>The server does not see in-memory tables: this index will find nothing</translation>
    </message>
    <message>
        <source>El servidor trabaja con una copia de la ficha: lo que allí se cambia no vuelve a esta</source>
        <translation>The server works on a copy of the record: what is changed there does not come back to this one</translation>
    </message>
    <message>
        <source>Mañana puede dar otro valor, y el total dejará de ser cierto. Guárdelo en un campo de esta tabla</source>
        <translation>Tomorrow this may give another value, and the total will no longer be right. Keep it in a field of this table</translation>
    </message>
</context>
<context>
    <name>VCMessageBox</name>
    <message>
        <source> ( Tiempo restante: %1 ) </source>
        <translation> ( Time left: %1 ) </translation>
    </message>
</context>
<context>
    <name>VCProcesador</name>
    <message>
        <source>El valor %1 no cabe en el campo %2 de %3, que conserva el que tenía</source>
        <translation>The value %1 does not fit the field %2 of %3, which keeps the one it had</translation>
    </message>
    <message>
        <source>«%1» no cabe entero en el campo %2 de %3</source>
        <translation>“%1” does not fit whole into the field %2 of %3</translation>
    </message>
    <message>
        <source>El objeto ya no existe</source>
        <translation>The object no longer exists</translation>
    </message>
    <message>
        <source>La operación se ha interrumpido</source>
        <translation>The operation was interrupted</translation>
    </message>
    <message>
        <source>No se ha podido guardar el fichero recibido %1: %2</source>
        <translation>The received file %1 could not be saved: %2</translation>
    </message>
    <message>
        <source>Debug Assert. No se cumple la condición: %1</source>
        <translation>Debug Assert. The condition does not hold: %1</translation>
    </message>
    <message>
        <source>El comando de instrucción no se ejecuta en este contexto: %1</source>
        <translation>The instruction does not run in this context: %1</translation>
    </message>
    <message>
        <source>El proceso %1 se llama a sí mismo sin fin</source>
        <translation>The process %1 calls itself without end</translation>
    </message>
    <message>
        <source>Introducir dato</source>
        <translation>Enter a value</translation>
    </message>
    <message>
        <source>La transacción %1 ha sido deshecha</source>
        <translation>The transaction %1 has been undone</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Reason: %1</translation>
    </message>
    <message>
        <source>Seleccionar directorio</source>
        <translation>Select a folder</translation>
    </message>
    <message>
        <source>Seleccionar fichero</source>
        <translation>Select a file</translation>
    </message>
    <message>
        <source>Transacción deshecha</source>
        <translation>Transaction undone</translation>
    </message>
    <message>
        <source>fichas ocupadas por otra transacción</source>
        <translation>records held by another transaction</translation>
    </message>
    <message>
        <source>¿Reintentar?</source>
        <translation>Try again?</translation>
    </message>
    <message>
        <source>El manejador de base de datos &apos;%1&apos; no ha sido inicializado</source>
        <translation>The database handle &apos;%1&apos; has not been initialized</translation>
    </message>
    <message>
        <source>Conectado correctamente</source>
        <translation>Connected</translation>
    </message>
    <message>
        <source>Error en script: %1
%2</source>
        <translation>Error in script: %1
%2</translation>
    </message>
    <message>
        <source>Cambios de fichas que no se han hecho, o no enteros: %1</source>
        <translation>Changes of records that were not made, or not whole: %1</translation>
    </message>
    <message>
        <source>el servidor no responde</source>
        <translation>the server doesn&apos;t answer</translation>
    </message>
    <message>
        <source>El proceso %1 no ha terminado</source>
        <translation>The process %1 has not finished</translation>
    </message>
    <message>
        <source>%1: el servidor no ha confirmado los cambios. Compruebe si están guardados cuando vuelva a responder.</source>
        <translation>%1: the server has not confirmed the changes. Check whether they are stored when it answers again.</translation>
    </message>
    <message>
        <source>No se deshace lo que ya estaba hecho:</source>
        <translation>What was already done is not undone:</translation>
    </message>
    <message>
        <source>Datos enviados por TCP</source>
        <translation>Data sent by TCP</translation>
    </message>
    <message>
        <source>Datos recibidos por TCP</source>
        <translation>Data received by TCP</translation>
    </message>
    <message>
        <source>El objeto pertenece al programa: un script no puede borrarlo ni cambiarle el nombre</source>
        <translation>The object belongs to the program: a script can&apos;t delete or rename it</translation>
    </message>
    <message>
        <source>Lo ha detenido el usuario</source>
        <translation>Stopped by the user</translation>
    </message>
    <message>
        <source>Detener</source>
        <translation>Stop</translation>
    </message>
    <message>
        <source>El campo %2 de %3 no entiende «%1»</source>
        <translation>The field %2 of %3 cannot read “%1”</translation>
    </message>
    <message>
        <source>%1 no ha podido volver a su lugar: está en %2</source>
        <translation>%1 could not be put back in its place: it is in %2</translation>
    </message>
    <message>
        <source>Fichero eliminado: %1</source>
        <translation>Deleted file: %1</translation>
    </message>
    <message>
        <source>Fichero movido a %1</source>
        <translation>File moved to %1</translation>
    </message>
    <message>
        <source>Se han deshecho sus cambios no confirmados.</source>
        <translation>Its uncommitted changes have been undone.</translation>
    </message>
</context>
<context>
    <name>VCProcesadorLista</name>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Filtrando %1 %2...</source>
        <translation>Filtering %1 %2...</translation>
    </message>
    <message>
        <source>Ordenando %1 %2...</source>
        <translation>Sorting %1 %2...</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>Sum</translation>
    </message>
    <message>
        <source>Media</source>
        <translation>Average</translation>
    </message>
    <message>
        <source>Máximo</source>
        <translation>Maximum</translation>
    </message>
    <message>
        <source>Mínimo</source>
        <translation>Minimum</translation>
    </message>
</context>
<context>
    <name>VCProcesadorListaDatos</name>
    <message>
        <source>Modificar campo en %1 %2</source>
        <translation>Change a field in %1 %2</translation>
    </message>
</context>
<context>
    <name>VCProyectoCarpeta</name>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Varios</source>
        <translation>Miscellaneous</translation>
    </message>
    <message>
        <source>Papelera</source>
        <translation>Recycle bin</translation>
    </message>
    <message>
        <source>Atención</source>
        <translation>Attention</translation>
    </message>
    <message>
        <source>Dudosos</source>
        <translation>Doubtful</translation>
    </message>
    <message>
        <source>Marcados</source>
        <translation>Marked</translation>
    </message>
    <message>
        <source>Visuales</source>
        <translation>Visual</translation>
    </message>
    <message>
        <source>Inicio</source>
        <translation>Start</translation>
    </message>
    <message>
        <source>Comunicaciones</source>
        <translation>Communications</translation>
    </message>
    <message>
        <source>Utilidades</source>
        <translation>Tools</translation>
    </message>
    <message>
        <source>Archivo</source>
        <translation>File</translation>
    </message>
    <message>
        <source>Entrada</source>
        <translation>Input</translation>
    </message>
    <message>
        <source>Salida</source>
        <translation>Output</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Resources</translation>
    </message>
    <message>
        <source>Procesos</source>
        <translation>Processes</translation>
    </message>
    <message>
        <source>Búsquedas</source>
        <translation>Searches</translation>
    </message>
    <message>
        <source>Lupas</source>
        <translation>Filters</translation>
    </message>
    <message>
        <source>Localizadores</source>
        <translation>Locators</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>Pictures</translation>
    </message>
    <message>
        <source>Menús</source>
        <translation>Menus</translation>
    </message>
    <message>
        <source>Rejillas</source>
        <translation>Grids</translation>
    </message>
    <message>
        <source>Casilleros</source>
        <translation>Card views</translation>
    </message>
    <message>
        <source>Árboles</source>
        <translation>Trees</translation>
    </message>
    <message>
        <source>Formularios</source>
        <translation>Forms</translation>
    </message>
    <message>
        <source>Web</source>
        <translation>Web</translation>
    </message>
    <message>
        <source>Informes</source>
        <translation>Reports</translation>
    </message>
    <message>
        <source>Marco</source>
        <translation>Frame</translation>
    </message>
    <message>
        <source>Interfaz</source>
        <translation>Interface</translation>
    </message>
    <message>
        <source>Acciones y menús</source>
        <translation>Actions and menus</translation>
    </message>
    <message>
        <source>Objetos 1</source>
        <translation>Objects 1</translation>
    </message>
    <message>
        <source>Objetos 2</source>
        <translation>Objects 2</translation>
    </message>
    <message>
        <source>Objetos 3</source>
        <translation>Objects 3</translation>
    </message>
    <message>
        <source>Objetos 4</source>
        <translation>Objects 4</translation>
    </message>
    <message>
        <source>Objetos 5</source>
        <translation>Objects 5</translation>
    </message>
    <message>
        <source>Objetos 6</source>
        <translation>Objects 6</translation>
    </message>
    <message>
        <source>Objetos 7</source>
        <translation>Objects 7</translation>
    </message>
    <message>
        <source>Objetos 8</source>
        <translation>Objects 8</translation>
    </message>
    <message>
        <source>Objetos 9</source>
        <translation>Objects 9</translation>
    </message>
    <message>
        <source>Objetos 10</source>
        <translation>Objects 10</translation>
    </message>
</context>
<context>
    <name>VCRegistro</name>
    <message>
        <source>Si</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
</context>
<context>
    <name>VCReglasRegistro</name>
    <message>
        <source>Código desbordado en tabla en memoria: %1</source>
        <translation>Code overflow in in-memory table: %1</translation>
    </message>
    <message>
        <source>Código submaestro desbordado en tabla en memoria: Tabla=%1 Maestro=%2</source>
        <translation>Submaster code overflow in in-memory table: Table=%1 Master=%2</translation>
    </message>
    <message>
        <source>Código desbordado en tabla: %1</source>
        <translation>No codes are left in the table: %1</translation>
    </message>
    <message>
        <source>Código submaestro desbordado en tabla: %1</source>
        <translation>No submaster codes are left in the table: %1</translation>
    </message>
</context>
<context>
    <name>VCScriptEngineDebugger</name>
    <message>
        <source>Depurador de javascript</source>
        <translation>JavaScript debugger</translation>
    </message>
    <message>
        <source>&amp;Añadir expresión</source>
        <translation>&amp;Add expression</translation>
    </message>
    <message>
        <source>&amp;Eliminar expresión</source>
        <translation>&amp;Remove expression</translation>
    </message>
    <message>
        <source>Expresión</source>
        <translation>Expression</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>Value</translation>
    </message>
    <message>
        <source>Expresiones</source>
        <translation>Expressions</translation>
    </message>
    <message>
        <source>Error en script: %1, %2</source>
        <translation>Script error: %1, %2</translation>
    </message>
</context>
<context>
    <name>VCSitio</name>
    <message>
        <source>Compartida</source>
        <translation>Shared</translation>
    </message>
    <message>
        <source>Importada</source>
        <translation>Imported</translation>
    </message>
    <message>
        <source>%1 en %2</source>
        <translation>%1 at %2</translation>
    </message>
</context>
<context>
    <name>VCSqlDataBaseRun</name>
    <message>
        <source> [plugin no disponible]</source>
        <translation> [plugin not available]</translation>
    </message>
    <message>
        <source>El driver de base de datos especificado no está disponible</source>
        <translation>The given database driver is not available</translation>
    </message>
    <message>
        <source>Comando SQL vacío</source>
        <translation>Empty SQL command</translation>
    </message>
    <message>
        <source>No existe conexión activa a ninguna base de datos</source>
        <translation>There is no open connection to a database</translation>
    </message>
    <message>
        <source>No existe ninguna instrucción SQL en ejecución</source>
        <translation>No SQL statement is running</translation>
    </message>
    <message>
        <source>No es posible ir al primer registro de la lista si está activo el modo &apos;Solo avanzar&apos;</source>
        <translation>The first record of the list can&apos;t be reached in &apos;Forward only&apos; mode</translation>
    </message>
    <message>
        <source>ODBC (compatible Microsoft SQL Server)</source>
        <translation>ODBC (works with Microsoft SQL Server)</translation>
    </message>
    <message>
        <source>PostgreSQL (versión 7.3 y superiores)</source>
        <translation>PostgreSQL (version 7.3 and later)</translation>
    </message>
    <message>
        <source>SQLite versión 3</source>
        <translation>SQLite version 3</translation>
    </message>
</context>
<context>
    <name>VCTcpBlockingSocket</name>
    <message>
        <source>Operación cancelada</source>
        <translation>Operation canceled</translation>
    </message>
    <message>
        <source>Tiempo de espera agotado</source>
        <translation>Timed out</translation>
    </message>
    <message>
        <source>La conexión se ha cerrado</source>
        <translation>The connection has been closed</translation>
    </message>
    <message>
        <source>El texto recibido no termina</source>
        <translation>The text received does not end</translation>
    </message>
</context>
<context>
    <name>VCTcpServerThread</name>
    <message>
        <source>Protocolo %1: la conexión ha terminado por un error</source>
        <translation>Protocol %1: the connection has ended with an error</translation>
    </message>
</context>
<context>
    <name>VRegister</name>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Error desconocido</source>
        <translation>Unknown error</translation>
    </message>
    <message>
        <source>Error: No hay transacción en curso</source>
        <translation>Error: There is no open transaction</translation>
    </message>
    <message>
        <source>Error alta</source>
        <translation>Error adding</translation>
    </message>
    <message>
        <source>Error baja</source>
        <translation>Error deleting</translation>
    </message>
    <message>
        <source>Error modificación</source>
        <translation>Error modifying</translation>
    </message>
    <message>
        <source>Error lectura</source>
        <translation>Error reading</translation>
    </message>
    <message>
        <source>Error lectura con bloqueo</source>
        <translation>Error reading with a lock</translation>
    </message>
    <message>
        <source>Error dirección de ficha nula</source>
        <translation>Error: no record position</translation>
    </message>
    <message>
        <source>Error index fuera de rango</source>
        <translation>Error: index out of range</translation>
    </message>
</context>
<context>
    <name>VSysInfo</name>
    <message>
        <source>Microsoft Windows 3.x</source>
        <translation>Microsoft Windows 3.x</translation>
    </message>
    <message>
        <source>Microsoft Windows 95</source>
        <translation>Microsoft Windows 95</translation>
    </message>
    <message>
        <source>Microsoft Windows 98</source>
        <translation>Microsoft Windows 98</translation>
    </message>
    <message>
        <source>Microsoft Windows Millenium</source>
        <translation>Microsoft Windows Millennium</translation>
    </message>
    <message>
        <source>Microsoft Windows basado en MS-DOS</source>
        <translation>Microsoft Windows based on MS-DOS</translation>
    </message>
    <message>
        <source>Microsoft Windows NT</source>
        <translation>Microsoft Windows NT</translation>
    </message>
    <message>
        <source>Microsoft Windows 2000</source>
        <translation>Microsoft Windows 2000</translation>
    </message>
    <message>
        <source>Microsoft Windows XP</source>
        <translation>Microsoft Windows XP</translation>
    </message>
    <message>
        <source>Microsoft Windows 2003</source>
        <translation>Microsoft Windows 2003</translation>
    </message>
    <message>
        <source>Microsoft Windows Vista</source>
        <translation>Microsoft Windows Vista</translation>
    </message>
    <message>
        <source>Microsoft Windows 7</source>
        <translation>Microsoft Windows 7</translation>
    </message>
    <message>
        <source>Microsoft Windows 8</source>
        <translation>Microsoft Windows 8</translation>
    </message>
    <message>
        <source>Microsoft Windows 8.1</source>
        <translation>Microsoft Windows 8.1</translation>
    </message>
    <message>
        <source>Microsoft Windows 10</source>
        <translation>Microsoft Windows 10</translation>
    </message>
    <message>
        <source>Microsoft Windows basado en núcleo NT</source>
        <translation>Microsoft Windows based on the NT kernel</translation>
    </message>
    <message>
        <source>Microsoft Windows CE</source>
        <translation>Microsoft Windows CE</translation>
    </message>
    <message>
        <source>Microsoft Windows CE .NET</source>
        <translation>Microsoft Windows CE .NET</translation>
    </message>
    <message>
        <source>Microsoft Windows CE 5.x</source>
        <translation>Microsoft Windows CE 5.x</translation>
    </message>
    <message>
        <source>Microsoft Windows CE 6.x</source>
        <translation>Microsoft Windows CE 6.x</translation>
    </message>
    <message>
        <source>Microsoft Windows basado en núleo CE</source>
        <translation>Microsoft Windows based on the CE kernel</translation>
    </message>
    <message>
        <source>OS X 9.x</source>
        <translation>OS X 9.x</translation>
    </message>
    <message>
        <source>OS X 10.0 (Cheetah)</source>
        <translation>OS X 10.0 (Cheetah)</translation>
    </message>
    <message>
        <source>OS X 10.1 (Puma)</source>
        <translation>OS X 10.1 (Puma)</translation>
    </message>
    <message>
        <source>OS X 10.2 (Jaguar)</source>
        <translation>OS X 10.2 (Jaguar)</translation>
    </message>
    <message>
        <source>OS X 10.3 (Panther)</source>
        <translation>OS X 10.3 (Panther)</translation>
    </message>
    <message>
        <source>OS X 10.4 (Tiger)</source>
        <translation>OS X 10.4 (Tiger)</translation>
    </message>
    <message>
        <source>OS X 10.5 (Leopard)</source>
        <translation>OS X 10.5 (Leopard)</translation>
    </message>
    <message>
        <source>OS X 10.6 (Snow Leopard)</source>
        <translation>OS X 10.6 (Snow Leopard)</translation>
    </message>
    <message>
        <source>OS X 10.7 (Lion)</source>
        <translation>OS X 10.7 (Lion)</translation>
    </message>
    <message>
        <source>OS X 10.8 (Mountain Lion)</source>
        <translation>OS X 10.8 (Mountain Lion)</translation>
    </message>
    <message>
        <source>OS X 10.9 (Mavericks)</source>
        <translation>OS X 10.9 (Mavericks)</translation>
    </message>
    <message>
        <source>OS X 10.10 (Yosemite)</source>
        <translation>OS X 10.10 (Yosemite)</translation>
    </message>
    <message>
        <source>OS X 10.11 (El Capitan)</source>
        <translation>OS X 10.11 (El Capitan)</translation>
    </message>
    <message>
        <source>OS X 10.12 (Sierra)</source>
        <translation>OS X 10.12 (Sierra)</translation>
    </message>
    <message>
        <source>Basado en OS X</source>
        <translation>Based on OS X</translation>
    </message>
    <message>
        <source>Embedded Linux</source>
        <translation>Embedded Linux</translation>
    </message>
    <message>
        <source>Aix</source>
        <translation>Aix</translation>
    </message>
    <message>
        <source>BSD 4.4</source>
        <translation>BSD 4.4</translation>
    </message>
    <message>
        <source>Unixware7, OpenUnix 8</source>
        <translation>Unixware7, OpenUnix 8</translation>
    </message>
    <message>
        <source>BSD</source>
        <translation>BSD</translation>
    </message>
    <message>
        <source>Cygwin</source>
        <translation>Cygwin</translation>
    </message>
    <message>
        <source>DG/UX</source>
        <translation>DG/UX</translation>
    </message>
    <message>
        <source>Dynix/ptx</source>
        <translation>Dynix/ptx</translation>
    </message>
    <message>
        <source>FreeBSD</source>
        <translation>FreeBSD</translation>
    </message>
    <message>
        <source>HP-UX</source>
        <translation>HP-UX</translation>
    </message>
    <message>
        <source>GNU Hurd</source>
        <translation>GNU Hurd</translation>
    </message>
    <message>
        <source>SGI Irix</source>
        <translation>SGI Irix</translation>
    </message>
    <message>
        <source>Linux</source>
        <translation>Linux</translation>
    </message>
    <message>
        <source>LynxOS</source>
        <translation>LynxOS</translation>
    </message>
    <message>
        <source>NetBSD</source>
        <translation>NetBSD</translation>
    </message>
    <message>
        <source>OS2</source>
        <translation>OS2</translation>
    </message>
    <message>
        <source>OpenBSD</source>
        <translation>OpenBSD</translation>
    </message>
    <message>
        <source>XFree - OS/2</source>
        <translation>XFree - OS/2</translation>
    </message>
    <message>
        <source>HP Tru64</source>
        <translation>HP Tru64</translation>
    </message>
    <message>
        <source>QNX RTP 6.1</source>
        <translation>QNX RTP 6.1</translation>
    </message>
    <message>
        <source>QNX</source>
        <translation>QNX</translation>
    </message>
    <message>
        <source>Relian Unix</source>
        <translation>Relian Unix</translation>
    </message>
    <message>
        <source>SCO OpenServer 5</source>
        <translation>SCO OpenServer 5</translation>
    </message>
    <message>
        <source>Sun Solaris</source>
        <translation>Sun Solaris</translation>
    </message>
    <message>
        <source>Dec Ultrix</source>
        <translation>Dec Ultrix</translation>
    </message>
    <message>
        <source>Unix BDS/SYSV</source>
        <translation>Unix BDS/SYSV</translation>
    </message>
    <message>
        <source>Sistema basado en X11</source>
        <translation>System based on X11</translation>
    </message>
    <message>
        <source>iOS</source>
        <translation>iOS</translation>
    </message>
    <message>
        <source>iOS 4.3</source>
        <translation>iOS 4.3</translation>
    </message>
    <message>
        <source>iOS 5.0</source>
        <translation>iOS 5.0</translation>
    </message>
    <message>
        <source>iOS 5.1</source>
        <translation>iOS 5.1</translation>
    </message>
    <message>
        <source>iOS 6.0</source>
        <translation>iOS 6.0</translation>
    </message>
    <message>
        <source>iOS 6.1</source>
        <translation>iOS 6.1</translation>
    </message>
    <message>
        <source>iOS 7.0</source>
        <translation>iOS 7.0</translation>
    </message>
    <message>
        <source>iOS 7.1</source>
        <translation>iOS 7.1</translation>
    </message>
    <message>
        <source>iOS 8.0</source>
        <translation>iOS 8.0</translation>
    </message>
    <message>
        <source>iOS 8.1</source>
        <translation>iOS 8.1</translation>
    </message>
    <message>
        <source>iOS 8.2</source>
        <translation>iOS 8.2</translation>
    </message>
    <message>
        <source>iOS 8.3</source>
        <translation>iOS 8.3</translation>
    </message>
    <message>
        <source>iOS 8.4</source>
        <translation>iOS 8.4</translation>
    </message>
    <message>
        <source>iOS 9.0</source>
        <translation>iOS 9.0</translation>
    </message>
    <message>
        <source>iOS 9.1</source>
        <translation>iOS 9.1</translation>
    </message>
    <message>
        <source>iOS 9.2</source>
        <translation>iOS 9.2</translation>
    </message>
    <message>
        <source>iOS 9.3</source>
        <translation>iOS 9.3</translation>
    </message>
    <message>
        <source>iOS 10.0</source>
        <translation>iOS 10.0</translation>
    </message>
    <message>
        <source>Basado en iOS</source>
        <translation>Based on iOS</translation>
    </message>
    <message>
        <source>OS X Based</source>
        <translation>OS X Based</translation>
    </message>
    <message>
        <source>iOS Based</source>
        <translation>iOS Based</translation>
    </message>
    <message>
        <source>MS-DOS based</source>
        <translation>MS-DOS based</translation>
    </message>
    <message>
        <source>NT Based</source>
        <translation>NT Based</translation>
    </message>
    <message>
        <source>CE Based</source>
        <translation>CE Based</translation>
    </message>
    <message>
        <source>OS X</source>
        <translation>OS X</translation>
    </message>
    <message>
        <source>Microsoft Windows</source>
        <translation>Microsoft Windows</translation>
    </message>
    <message>
        <source>X11</source>
        <translation>X11</translation>
    </message>
    <message>
        <source>Plataforma desconocida</source>
        <translation>Unknown platform</translation>
    </message>
    <message>
        <source>Sistema desconocido</source>
        <translation>Unknown system</translation>
    </message>
    <message>
        <source>Todas las plataformas</source>
        <translation>All platforms</translation>
    </message>
    <message>
        <source>Subplataforma desconocida</source>
        <translation>Unknown subplatform</translation>
    </message>
</context>
<context>
    <name>VTarea</name>
    <message>
        <source>Copia completa</source>
        <translation>Full copy</translation>
    </message>
    <message>
        <source>Copia sin herencia</source>
        <translation>Copy without inheritance</translation>
    </message>
    <message>
        <source>Copia del sistema</source>
        <translation>Copy of the system</translation>
    </message>
    <message>
        <source>Ejecutar proceso</source>
        <translation>Run a process</translation>
    </message>
    <message>
        <source>Una sola vez</source>
        <translation>Once</translation>
    </message>
    <message>
        <source>Semanal</source>
        <translation>Weekly</translation>
    </message>
    <message>
        <source>Mensual</source>
        <translation>Monthly</translation>
    </message>
    <message>
        <source>Periódico</source>
        <translation>Periodic</translation>
    </message>
</context>
<context>
    <name>VTareaDinamica</name>
    <message>
        <source>día</source>
        <translation>day</translation>
    </message>
    <message>
        <source>días</source>
        <translation>days</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>hour</translation>
    </message>
    <message>
        <source>horas</source>
        <translation>hours</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>minute</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>minutes</translation>
    </message>
    <message>
        <source>seg</source>
        <translation>sec</translation>
    </message>
    <message>
        <source>segs</source>
        <translation>secs</translation>
    </message>
    <message>
        <source>mseg</source>
        <translation>msec</translation>
    </message>
    <message>
        <source>msegs</source>
        <translation>msecs</translation>
    </message>
    <message>
        <source>Necesita una ficha que está en uso: se hará en cuanto quede libre.</source>
        <translation>It needs a record that is in use: it will be done as soon as that is free.</translation>
    </message>
    <message>
        <source>Se ha quedado a medias: %1</source>
        <translation>It was left half done: %1</translation>
    </message>
    <message>
        <source>No se ha hecho: %1</source>
        <translation>It was not done: %1</translation>
    </message>
    <message>
        <source>El servidor no responde: se hará en cuanto responda.</source>
        <translation>The server does not respond: it will be done as soon as it does.</translation>
    </message>
    <message>
        <source>El disco del servidor está lleno: se hará en cuanto haya sitio.</source>
        <translation>The server&apos;s disk is full: it will be done as soon as there is room.</translation>
    </message>
</context>
<context>
    <name>VTareaRealizada</name>
    <message>
        <source>día</source>
        <translation>day</translation>
    </message>
    <message>
        <source>días</source>
        <translation>days</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>hour</translation>
    </message>
    <message>
        <source>horas</source>
        <translation>hours</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>minute</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>minutes</translation>
    </message>
    <message>
        <source>seg</source>
        <translation>sec</translation>
    </message>
    <message>
        <source>segs</source>
        <translation>secs</translation>
    </message>
    <message>
        <source>mseg</source>
        <translation>msec</translation>
    </message>
    <message>
        <source>msegs</source>
        <translation>msecs</translation>
    </message>
</context>
<context>
    <name>VXmlReader</name>
    <message>
        <source>No se leen entidades externas: %1</source>
        <translation>External entities are not read: %1</translation>
    </message>
</context>
<context>
    <name>XMLHttpRequestClass</name>
    <message>
        <source>Una cabecera HTTP no puede contener saltos de línea</source>
        <translation>An HTTP header cannot contain line breaks</translation>
    </message>
</context>
<context>
    <name>mapChartAnimacion</name>
    <message>
        <source>Ninguna</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Rejilla</source>
        <translation>Grid</translation>
    </message>
    <message>
        <source>Series</source>
        <translation>Series</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>All</translation>
    </message>
</context>
<context>
    <name>mapChartModoLeyenda</name>
    <message>
        <source>Oculta</source>
        <translation>Hidden</translation>
    </message>
    <message>
        <source>Visible</source>
        <translation>Visible</translation>
    </message>
    <message>
        <source>Interactiva</source>
        <translation>Interactive</translation>
    </message>
</context>
<context>
    <name>mapChartOrden</name>
    <message>
        <source>Ascendente</source>
        <translation>Ascending</translation>
    </message>
    <message>
        <source>Descendente</source>
        <translation>Descending</translation>
    </message>
</context>
<context>
    <name>mapChartOrdenarPor</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Categorías</source>
        <translation>Categories</translation>
    </message>
    <message>
        <source>Valores</source>
        <translation>Values</translation>
    </message>
</context>
<context>
    <name>mapChartPosicionLeyenda</name>
    <message>
        <source>Arriba</source>
        <translation>Top</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>Bottom</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
</context>
<context>
    <name>mapChartTema</name>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Claro</source>
        <translation>Light</translation>
    </message>
    <message>
        <source>Azul celúreo</source>
        <translation>Cerulean blue</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>Dark</translation>
    </message>
    <message>
        <source>Marrón arena</source>
        <translation>Sand brown</translation>
    </message>
    <message>
        <source>Azul NCS</source>
        <translation>NCS blue</translation>
    </message>
    <message>
        <source>Alto contraste</source>
        <translation>High contrast</translation>
    </message>
    <message>
        <source>Azul hielo</source>
        <translation>Ice blue</translation>
    </message>
    <message>
        <source>Verde</source>
        <translation>Green</translation>
    </message>
</context>
<context>
    <name>mapDockPosicion</name>
    <message>
        <source>Arriba</source>
        <translation>Top</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>Bottom</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
</context>
<context>
    <name>mapEjeTipoCategoriaEje</name>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>Numeric</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>Date and time</translation>
    </message>
</context>
<context>
    <name>mapEjeTipoEje</name>
    <message>
        <source>Eje categorías</source>
        <translation>Category axis</translation>
    </message>
    <message>
        <source>Eje valores</source>
        <translation>Value axis</translation>
    </message>
</context>
<context>
    <name>mapSerieModosVisibilidadEtiquetas</name>
    <message>
        <source>Centrado</source>
        <translation>Centered</translation>
    </message>
    <message>
        <source>Dentro (arriba/horizontal)</source>
        <translation>Inside (top/horizontal)</translation>
    </message>
    <message>
        <source>Dentro (abajo/tangencial)</source>
        <translation>Inside (bottom/tangential)</translation>
    </message>
    <message>
        <source>Fuera</source>
        <translation>Outside</translation>
    </message>
</context>
<context>
    <name>mapSerieTipoCategoria</name>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>Numeric</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>Date and time</translation>
    </message>
</context>
<context>
    <name>mapSerieTipoSerie</name>
    <message>
        <source>Líneas</source>
        <translation>Lines</translation>
    </message>
    <message>
        <source>Áreas</source>
        <translation>Areas</translation>
    </message>
    <message>
        <source>Barras verticales</source>
        <translation>Vertical bars</translation>
    </message>
    <message>
        <source>Barras apiladas verticales</source>
        <translation>Stacked vertical bars</translation>
    </message>
    <message>
        <source>Barras porcentuales verticales</source>
        <translation>Percentage vertical bars</translation>
    </message>
    <message>
        <source>Barras horizontales</source>
        <translation>Horizontal bars</translation>
    </message>
    <message>
        <source>Barras apiladas horizontales</source>
        <translation>Stacked horizontal bars</translation>
    </message>
    <message>
        <source>Barras porcentuales horizontales</source>
        <translation>Percentage horizontal bars</translation>
    </message>
    <message>
        <source>Tartas</source>
        <translation>Pie</translation>
    </message>
    <message>
        <source>Puntos</source>
        <translation>Dots</translation>
    </message>
    <message>
        <source>Curvas</source>
        <translation>Curves</translation>
    </message>
    <message>
        <source>Cajas</source>
        <translation>Box plot</translation>
    </message>
</context>
</TS>
