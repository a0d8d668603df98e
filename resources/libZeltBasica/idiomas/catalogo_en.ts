<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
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
        <translation>When it is initialised</translation>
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
        <translation>After initialisation</translation>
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
        <translation>Editing cancelled</translation>
    </message>
    <message>
        <source>Value changed</source>
        <translation>Value changed</translation>
    </message>
    <message>
        <source>Pre-Inicialización</source>
        <translation>Before initialisation</translation>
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
        <translation>Before editing is cancelled</translation>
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
        <translation>Centred</translation>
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
        <translation>Original, centred</translation>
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
        <translation>Centre</translation>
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
        <source>Fórmula de posición</source>
        <translation>Position (formula)</translation>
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
        <translation>Customise</translation>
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
        <translation>Centred</translation>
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
    <name>QObject</name>
    <message>
        <source>Principal</source>
        <translation>Main</translation>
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
        <translation>Synchronisation mode</translation>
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
        <translation>Title colour</translation>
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
        <translation>Legend colour</translation>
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
        <translation>Background colour</translation>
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
        <translation>Header text colour</translation>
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
        <translation>Body text colour</translation>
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
        <translation>Text colour</translation>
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
        <translation>Background colour</translation>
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
        <translation>Foreground colour</translation>
    </message>
    <message>
        <source>Color de base</source>
        <translation>Base colour</translation>
    </message>
    <message>
        <source>Color de botón</source>
        <translation>Button colour</translation>
    </message>
    <message>
        <source>Color texto de botón</source>
        <translation>Button text colour</translation>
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
        <translation>Label colour</translation>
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
        <translation>Line colour</translation>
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
        <translation>Grid colour</translation>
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
        <translation>Minor line colour</translation>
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
        <translation>Font colour</translation>
    </message>
    <message>
        <source>Color de línea</source>
        <translation>Line colour</translation>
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
        <translation>Centre</translation>
    </message>
    <message>
        <source>Dibujo de fondo</source>
        <translation>Background picture</translation>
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
        <translation>Customisation form</translation>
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
        <translation>Centred horizontally</translation>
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
        <translation>Synchronising process</translation>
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
        <translation>Header face colour</translation>
    </message>
    <message>
        <source>Color de luz de cabecera</source>
        <translation>Header light colour</translation>
    </message>
    <message>
        <source>Color de sombra de cabecera</source>
        <translation>Header shadow colour</translation>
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
        <translation>Grid line colour</translation>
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
        <translation>Series colour (hex)</translation>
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
        <translation>Grid line colour</translation>
    </message>
    <message>
        <source>Alternar colores lineas de datos</source>
        <translation>Alternate row colours</translation>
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
        <translation>Centred</translation>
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
