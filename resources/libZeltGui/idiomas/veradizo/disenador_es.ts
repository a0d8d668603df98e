<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="en">
<context>
    <name>VERDBaseWindow</name>
    <message>
        <source>&amp;New</source>
        <translation>&amp;Nuevo</translation>
    </message>
    <message>
        <source>Ctrl+N</source>
        <translation>Ctrl+N</translation>
    </message>
    <message>
        <source>Create a new report file</source>
        <translation>Crea un informe nuevo</translation>
    </message>
    <message>
        <source>&amp;Open...</source>
        <translation>&amp;Abrir...</translation>
    </message>
    <message>
        <source>Ctrl+O</source>
        <translation>Ctrl+O</translation>
    </message>
    <message>
        <source>Open an existing report file</source>
        <translation>Abre un informe existente</translation>
    </message>
    <message>
        <source>&amp;Open from database...</source>
        <translation>Abrir de una &amp;base de datos...</translation>
    </message>
    <message>
        <source>Open an existing report file from database</source>
        <translation>Abre un informe guardado en una base de datos</translation>
    </message>
    <message>
        <source>&amp;Save</source>
        <translation>&amp;Guardar</translation>
    </message>
    <message>
        <source>Ctrl+S</source>
        <translation>Ctrl+S</translation>
    </message>
    <message>
        <source>Save the report to disk</source>
        <translation>Guarda el informe en disco</translation>
    </message>
    <message>
        <source>Save &amp;As...</source>
        <translation>Guardar &amp;como...</translation>
    </message>
    <message>
        <source>Save the report under a new name</source>
        <translation>Guarda el informe con otro nombre</translation>
    </message>
    <message>
        <source>E&amp;xit</source>
        <translation>&amp;Salir</translation>
    </message>
    <message>
        <source>Ctrl+Q</source>
        <translation>Ctrl+Q</translation>
    </message>
    <message>
        <source>Exit the application</source>
        <translation>Sale de la aplicación</translation>
    </message>
    <message>
        <source>Preferences...</source>
        <translation>Preferencias...</translation>
    </message>
    <message>
        <source>Program preferences</source>
        <translation>Preferencias del programa</translation>
    </message>
    <message>
        <source>Copy source to clipboard</source>
        <translation>Copiar el código al portapapeles</translation>
    </message>
    <message>
        <source>Copy XML source to clipboard</source>
        <translation>Copia el código XML al portapapeles</translation>
    </message>
    <message>
        <source>Show source</source>
        <translation>Mostrar el código</translation>
    </message>
    <message>
        <source>Show XML source code</source>
        <translation>Muestra el código XML</translation>
    </message>
    <message>
        <source>Details and grouping...</source>
        <translation>Detalles y agrupaciones...</translation>
    </message>
    <message>
        <source>Report and page settings...</source>
        <translation>Configurar informe y página...</translation>
    </message>
    <message>
        <source>Report and page settings</source>
        <translation>Configuración del informe y de la página</translation>
    </message>
    <message>
        <source>Variables...</source>
        <translation>Variables...</translation>
    </message>
    <message>
        <source>Set report variables</source>
        <translation>Define las variables del informe</translation>
    </message>
    <message>
        <source>Scripts...</source>
        <translation>Scripts...</translation>
    </message>
    <message>
        <source>Edit user defined scripts</source>
        <translation>Edita los scripts del usuario</translation>
    </message>
    <message>
        <source>Data sources...</source>
        <translation>Orígenes de datos...</translation>
    </message>
    <message>
        <source>Report data source settings</source>
        <translation>Configuración de los orígenes de datos del informe</translation>
    </message>
    <message>
        <source>Edit selected item...</source>
        <translation>Editar el elemento seleccionado...</translation>
    </message>
    <message>
        <source>Ctrl+1</source>
        <translation>Ctrl+1</translation>
    </message>
    <message>
        <source>Edit selected section...</source>
        <translation>Editar la sección seleccionada...</translation>
    </message>
    <message>
        <source>Ctrl+2</source>
        <translation>Ctrl+2</translation>
    </message>
    <message>
        <source>Database connection manager...</source>
        <translation>Gestor de conexiones a bases de datos...</translation>
    </message>
    <message>
        <source>Parameters...</source>
        <translation>Parámetros...</translation>
    </message>
    <message>
        <source>Run report...</source>
        <translation>Ejecutar el informe...</translation>
    </message>
    <message>
        <source>Ctrl+R</source>
        <translation>Ctrl+R</translation>
    </message>
    <message>
        <source>Printer...</source>
        <translation>Impresora...</translation>
    </message>
    <message>
        <source>Run report to printer</source>
        <translation>Envía el informe a la impresora</translation>
    </message>
    <message>
        <source>Preview</source>
        <translation>Vista previa</translation>
    </message>
    <message>
        <source>Ctrl+P</source>
        <translation>Ctrl+P</translation>
    </message>
    <message>
        <source>Qt preview</source>
        <translation>Vista previa de Qt</translation>
    </message>
    <message>
        <source>PDF file...</source>
        <translation>Fichero PDF...</translation>
    </message>
    <message>
        <source>SVG file...</source>
        <translation>Fichero SVG...</translation>
    </message>
    <message>
        <source>Text file...</source>
        <translation>Fichero de texto...</translation>
    </message>
    <message>
        <source>HTML file...</source>
        <translation>Fichero HTML...</translation>
    </message>
    <message>
        <source>Excel file...</source>
        <translation>Fichero de Excel...</translation>
    </message>
    <message>
        <source>Image file...</source>
        <translation>Fichero de imagen...</translation>
    </message>
    <message>
        <source>Test data editor...</source>
        <translation>Editor de datos de prueba...</translation>
    </message>
    <message>
        <source>Ctrl+T</source>
        <translation>Ctrl+T</translation>
    </message>
    <message>
        <source>Undo</source>
        <translation>Deshacer</translation>
    </message>
    <message>
        <source>Ctrl+Z</source>
        <translation>Ctrl+Z</translation>
    </message>
    <message>
        <source>Undo the last action</source>
        <translation>Deshace la última acción</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Rehacer</translation>
    </message>
    <message>
        <source>Ctrl+Y</source>
        <translation>Ctrl+Y</translation>
    </message>
    <message>
        <source>Redo the last undo action</source>
        <translation>Rehace la última acción deshecha</translation>
    </message>
    <message>
        <source>Cu&amp;t</source>
        <translation>Cor&amp;tar</translation>
    </message>
    <message>
        <source>Ctrl+X</source>
        <translation>Ctrl+X</translation>
    </message>
    <message>
        <source>Cut the current selection&apos;s contents to the clipboard</source>
        <translation>Corta la selección al portapapeles</translation>
    </message>
    <message>
        <source>&amp;Copy</source>
        <translation>&amp;Copiar</translation>
    </message>
    <message>
        <source>Ctrl+C</source>
        <translation>Ctrl+C</translation>
    </message>
    <message>
        <source>Copy the current selection&apos;s contents to the clipboard</source>
        <translation>Copia la selección al portapapeles</translation>
    </message>
    <message>
        <source>&amp;Paste</source>
        <translation>&amp;Pegar</translation>
    </message>
    <message>
        <source>Ctrl+V</source>
        <translation>Ctrl+V</translation>
    </message>
    <message>
        <source>Paste the clipboard&apos;s contents into the current selection</source>
        <translation>Pega el contenido del portapapeles</translation>
    </message>
    <message>
        <source>&amp;Lock items</source>
        <translation>&amp;Bloquear elementos</translation>
    </message>
    <message>
        <source>Ctrl+L</source>
        <translation>Ctrl+L</translation>
    </message>
    <message>
        <source>Lock selected items in all sections</source>
        <translation>Bloquea los elementos seleccionados de todas las secciones</translation>
    </message>
    <message>
        <source>&amp;Unlock items</source>
        <translation>&amp;Desbloquear elementos</translation>
    </message>
    <message>
        <source>Unlock selected items in all sections</source>
        <translation>Desbloquea los elementos seleccionados de todas las secciones</translation>
    </message>
    <message>
        <source>Set zone ID...</source>
        <translation>Asignar zona...</translation>
    </message>
    <message>
        <source>Sets the same zone ID to all selected items</source>
        <translation>Asigna la misma zona a todos los elementos seleccionados</translation>
    </message>
    <message>
        <source>Show grid</source>
        <translation>Mostrar la cuadrícula</translation>
    </message>
    <message>
        <source>Show the grid points</source>
        <translation>Muestra los puntos de la cuadrícula</translation>
    </message>
    <message>
        <source>Snap to grid</source>
        <translation>Ajustar a la cuadrícula</translation>
    </message>
    <message>
        <source>Snap to the grid points</source>
        <translation>Ajusta a los puntos de la cuadrícula</translation>
    </message>
    <message>
        <source>Zoom in</source>
        <translation>Ampliar</translation>
    </message>
    <message>
        <source>Ctrl++</source>
        <translation>Ctrl++</translation>
    </message>
    <message>
        <source>Zoom in the current view</source>
        <translation>Amplía la vista actual</translation>
    </message>
    <message>
        <source>Zoom out</source>
        <translation>Reducir</translation>
    </message>
    <message>
        <source>Ctrl+-</source>
        <translation>Ctrl+-</translation>
    </message>
    <message>
        <source>Zoom out the current view</source>
        <translation>Reduce la vista actual</translation>
    </message>
    <message>
        <source>Zoom one</source>
        <translation>Tamaño real</translation>
    </message>
    <message>
        <source>Ctrl+0</source>
        <translation>Ctrl+0</translation>
    </message>
    <message>
        <source>Reset zoom in the current view</source>
        <translation>Devuelve la vista actual a su tamaño real</translation>
    </message>
    <message>
        <source>Selection</source>
        <translation>Selección</translation>
    </message>
    <message>
        <source>Set to selection mode</source>
        <translation>Pasa al modo de selección</translation>
    </message>
    <message>
        <source>Label</source>
        <translation>Etiqueta</translation>
    </message>
    <message>
        <source>Insert label object</source>
        <translation>Inserta una etiqueta</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>Insert text object</source>
        <translation>Inserta un texto</translation>
    </message>
    <message>
        <source>Field</source>
        <translation>Campo</translation>
    </message>
    <message>
        <source>Insert field object</source>
        <translation>Inserta un campo</translation>
    </message>
    <message>
        <source>Line</source>
        <translation>Línea</translation>
    </message>
    <message>
        <source>Insert line object</source>
        <translation>Inserta una línea</translation>
    </message>
    <message>
        <source>Rectangle</source>
        <translation>Rectángulo</translation>
    </message>
    <message>
        <source>Insert rectangle object</source>
        <translation>Inserta un rectángulo</translation>
    </message>
    <message>
        <source>Ellipse</source>
        <translation>Elipse</translation>
    </message>
    <message>
        <source>Insert ellipse object</source>
        <translation>Inserta una elipse</translation>
    </message>
    <message>
        <source>Image</source>
        <translation>Imagen</translation>
    </message>
    <message>
        <source>Insert image object</source>
        <translation>Inserta una imagen</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Código de barras</translation>
    </message>
    <message>
        <source>Insert barcode object</source>
        <translation>Inserta un código de barras</translation>
    </message>
    <message>
        <source>Graph</source>
        <translation>Gráfico</translation>
    </message>
    <message>
        <source>Insert graph/custom drawing object</source>
        <translation>Inserta un gráfico o un dibujo propio</translation>
    </message>
    <message>
        <source>Cross tab</source>
        <translation>Tabla cruzada</translation>
    </message>
    <message>
        <source>Insert cross table object</source>
        <translation>Inserta una tabla cruzada</translation>
    </message>
    <message>
        <source>Chart</source>
        <translation>Diagrama</translation>
    </message>
    <message>
        <source>Insert Chart object</source>
        <translation>Inserta un diagrama</translation>
    </message>
    <message>
        <source>Table View</source>
        <translation>Tabla</translation>
    </message>
    <message>
        <source>Insert Qt Table View object</source>
        <translation>Inserta una vista de tabla</translation>
    </message>
    <message>
        <source>Move to Back</source>
        <translation>Enviar al fondo</translation>
    </message>
    <message>
        <source>Move to back</source>
        <translation>Enviar al fondo</translation>
    </message>
    <message>
        <source>Bring to Front</source>
        <translation>Traer al frente</translation>
    </message>
    <message>
        <source>Move to front</source>
        <translation>Traer al frente</translation>
    </message>
    <message>
        <source>Move backwards</source>
        <translation>Enviar atrás</translation>
    </message>
    <message>
        <source>Move forwards</source>
        <translation>Traer adelante</translation>
    </message>
    <message>
        <source>Align left</source>
        <translation>Alinear a la izquierda</translation>
    </message>
    <message>
        <source>Align right</source>
        <translation>Alinear a la derecha</translation>
    </message>
    <message>
        <source>Center horizontally</source>
        <translation>Centrar sobre una horizontal</translation>
    </message>
    <message>
        <source>Center vertically</source>
        <translation>Centrar sobre una vertical</translation>
    </message>
    <message>
        <source>Align top</source>
        <translation>Alinear arriba</translation>
    </message>
    <message>
        <source>Align to top</source>
        <translation>Alinear arriba</translation>
    </message>
    <message>
        <source>Align bottom</source>
        <translation>Alinear abajo</translation>
    </message>
    <message>
        <source>Align to bottom</source>
        <translation>Alinear abajo</translation>
    </message>
    <message>
        <source>Set widths the same</source>
        <translation>Igualar anchos</translation>
    </message>
    <message>
        <source>Set heights the same</source>
        <translation>Igualar altos</translation>
    </message>
    <message>
        <source>Cl&amp;ose</source>
        <translation>&amp;Cerrar</translation>
    </message>
    <message>
        <source>Ctrl+F4</source>
        <translation>Ctrl+F4</translation>
    </message>
    <message>
        <source>Close the active window</source>
        <translation>Cierra la ventana activa</translation>
    </message>
    <message>
        <source>Close &amp;All</source>
        <translation>Cerrar &amp;todas</translation>
    </message>
    <message>
        <source>Close all the windows</source>
        <translation>Cierra todas las ventanas</translation>
    </message>
    <message>
        <source>&amp;Tile</source>
        <translation>&amp;Mosaico</translation>
    </message>
    <message>
        <source>Tile the windows</source>
        <translation>Coloca las ventanas en mosaico</translation>
    </message>
    <message>
        <source>&amp;Cascade</source>
        <translation>Casca&amp;da</translation>
    </message>
    <message>
        <source>Cascade the windows</source>
        <translation>Coloca las ventanas en cascada</translation>
    </message>
    <message>
        <source>Ne&amp;xt</source>
        <translation>&amp;Siguiente</translation>
    </message>
    <message>
        <source>Move the focus to the next window</source>
        <translation>Pasa a la ventana siguiente</translation>
    </message>
    <message>
        <source>Pre&amp;vious</source>
        <translation>&amp;Anterior</translation>
    </message>
    <message>
        <source>Move the focus to the previous window</source>
        <translation>Pasa a la ventana anterior</translation>
    </message>
    <message>
        <source>&amp;About</source>
        <translation>&amp;Acerca de</translation>
    </message>
    <message>
        <source>Show the application&apos;s About box</source>
        <translation>Muestra información sobre la aplicación</translation>
    </message>
    <message>
        <source>About &amp;Qt</source>
        <translation>Acerca de &amp;Qt</translation>
    </message>
    <message>
        <source>Show the Qt library&apos;s About box</source>
        <translation>Muestra información sobre la biblioteca Qt</translation>
    </message>
    <message>
        <source>Execute test function</source>
        <translation>Ejecutar la función de prueba</translation>
    </message>
    <message>
        <source>&amp;File</source>
        <translation>&amp;Archivo</translation>
    </message>
    <message>
        <source>Recent files</source>
        <translation>Ficheros recientes</translation>
    </message>
    <message>
        <source>Run report to</source>
        <translation>Enviar el informe a</translation>
    </message>
    <message>
        <source>&amp;Report</source>
        <translation>&amp;Informe</translation>
    </message>
    <message>
        <source>Database connections</source>
        <translation>Conexiones a bases de datos</translation>
    </message>
    <message>
        <source>Report language</source>
        <translation>Idioma del informe</translation>
    </message>
    <message>
        <source>&amp;Edit</source>
        <translation>&amp;Edición</translation>
    </message>
    <message>
        <source>&amp;View</source>
        <translation>&amp;Ver</translation>
    </message>
    <message>
        <source>&amp;Insert</source>
        <translation>I&amp;nsertar</translation>
    </message>
    <message>
        <source>F&amp;ormat</source>
        <translation>&amp;Formato</translation>
    </message>
    <message>
        <source>&amp;Align</source>
        <translation>A&amp;linear</translation>
    </message>
    <message>
        <source>&amp;Window</source>
        <translation>Ven&amp;tana</translation>
    </message>
    <message>
        <source>&amp;Help</source>
        <translation>A&amp;yuda</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Archivo</translation>
    </message>
    <message>
        <source>Edit</source>
        <translation>Edición</translation>
    </message>
    <message>
        <source>Database Connections</source>
        <translation>Conexiones a bases de datos</translation>
    </message>
    <message>
        <source>Report</source>
        <translation>Informe</translation>
    </message>
    <message>
        <source>Languages</source>
        <translation>Idiomas</translation>
    </message>
    <message>
        <source>Tools</source>
        <translation>Herramientas</translation>
    </message>
    <message>
        <source>Align</source>
        <translation>Alinear</translation>
    </message>
    <message>
        <source>Text properties</source>
        <translation>Propiedades del texto</translation>
    </message>
    <message>
        <source>Shape properties</source>
        <translation>Propiedades de la forma</translation>
    </message>
    <message>
        <source>Ready</source>
        <translation>Listo</translation>
    </message>
</context>
<context>
    <name>VERDDocument</name>
    <message>
        <source>All that is drawn on these sections will be removed:%1</source>
        <translation>Se eliminará todo lo que hay en estas secciones:%1</translation>
    </message>
    <message>
        <source>&apos;%1&apos; has been modified.
Do you want to save your changes?</source>
        <translation>Se ha modificado &apos;%1&apos;.
¿Desea guardar los cambios?</translation>
    </message>
</context>
<context>
    <name>VERDInsertItemCommand</name>
    <message>
        <source>This report item is not supported in this section.</source>
        <translation>Este elemento no se admite en esta sección.</translation>
    </message>
    <message>
        <source>Field</source>
        <translation>Campo</translation>
    </message>
</context>
<context>
    <name>VERDMainWindow</name>
    <message>
        <source>report%1.vrz</source>
        <translation>informe%1.vrz</translation>
    </message>
    <message>
        <source>Open report file</source>
        <translation>Abrir un informe</translation>
    </message>
    <message>
        <source>File loaded</source>
        <translation>Fichero cargado</translation>
    </message>
    <message>
        <source>File saved</source>
        <translation>Fichero guardado</translation>
    </message>
    <message>
        <source>Save As</source>
        <translation>Guardar como</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 ya existe.
¿Desea reemplazarlo?</translation>
    </message>
    <message>
        <source>&amp;%1 %2</source>
        <translation>&amp;%1 %2</translation>
    </message>
    <message>
        <source>Cannot open report recently from database</source>
        <translation>Un informe de una base de datos no se puede abrir desde los recientes</translation>
    </message>
    <message>
        <source>%1 %2</source>
        <translation>%1 %2</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Acerca de</translation>
    </message>
    <message>
        <source>Application for designing VERadizo files</source>
        <translation>Aplicación para diseñar informes de VERadizo</translation>
    </message>
    <message>
        <source>Geometry editor</source>
        <translation>Editor de geometría</translation>
    </message>
    <message>
        <source>Show geometry editor</source>
        <translation>Muestra el editor de geometría</translation>
    </message>
    <message>
        <source>Datasource manager</source>
        <translation>Gestor de orígenes de datos</translation>
    </message>
    <message>
        <source>Enable/Disable Datasource manager</source>
        <translation>Muestra u oculta el gestor de orígenes de datos</translation>
    </message>
    <message>
        <source>%1 is open.
Close it before you replace it, or choose another name.</source>
        <translation>%1 está abierto.
Ciérrelo antes de reemplazarlo o elija otro nombre.</translation>
    </message>
</context>
<context>
    <name>VERDPropertyEditor</name>
    <message>
        <source>Geometry editor</source>
        <translation>Editor de geometría</translation>
    </message>
    <message>
        <source>Section type</source>
        <translation>Tipo de sección</translation>
    </message>
    <message>
        <source>Section height</source>
        <translation>Alto de la sección</translation>
    </message>
    <message>
        <source>Object name</source>
        <translation>Objeto</translation>
    </message>
    <message>
        <source>X position</source>
        <translation>Posición X</translation>
    </message>
    <message>
        <source>Y position</source>
        <translation>Posición Y</translation>
    </message>
    <message>
        <source>X2 position</source>
        <translation>Posición X2</translation>
    </message>
    <message>
        <source>Y2 position</source>
        <translation>Posición Y2</translation>
    </message>
    <message>
        <source>Width</source>
        <translation>Ancho</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Alto</translation>
    </message>
    <message>
        <source>Z-value</source>
        <translation>Orden Z</translation>
    </message>
    <message>
        <source>Property</source>
        <translation>Propiedad</translation>
    </message>
    <message>
        <source>Value</source>
        <translation>Valor</translation>
    </message>
</context>
<context>
    <name>VERDSectionScene</name>
    <message>
        <source>Insert error</source>
        <translation>Error al insertar</translation>
    </message>
    <message>
        <source>Section properties...</source>
        <translation>Propiedades de la sección...</translation>
    </message>
    <message>
        <source>Group settings...</source>
        <translation>Configurar el grupo...</translation>
    </message>
    <message>
        <source>Detail and groups...</source>
        <translation>Detalle y grupos...</translation>
    </message>
    <message>
        <source>Item properties...</source>
        <translation>Propiedades del elemento...</translation>
    </message>
    <message>
        <source>Copy</source>
        <translation>Copiar</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Cortar</translation>
    </message>
    <message>
        <source>Delete item</source>
        <translation>Eliminar el elemento</translation>
    </message>
    <message>
        <source>Unlock item</source>
        <translation>Desbloquear el elemento</translation>
    </message>
    <message>
        <source>Lock item</source>
        <translation>Bloquear el elemento</translation>
    </message>
    <message>
        <source>Bring to front</source>
        <translation>Traer al frente</translation>
    </message>
    <message>
        <source>Move to back</source>
        <translation>Enviar al fondo</translation>
    </message>
    <message>
        <source>Paste</source>
        <translation>Pegar</translation>
    </message>
    <message>
        <source>Insert Field</source>
        <translation>Insertar un campo</translation>
    </message>
    <message>
        <source>Insert Label</source>
        <translation>Insertar una etiqueta</translation>
    </message>
    <message>
        <source>Insert Text</source>
        <translation>Insertar un texto</translation>
    </message>
    <message>
        <source>Insert Barcode</source>
        <translation>Insertar un código de barras</translation>
    </message>
</context>
</TS>
