<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="en">
<context>
    <name>LMailSender</name>
    <message>
        <source>Time out connecting host</source>
        <translation>El servidor de correo no responde</translation>
    </message>
    <message>
        <source>Can&apos;t read</source>
        <translation>No se puede leer la respuesta del servidor de correo</translation>
    </message>
    <message>
        <source>Read timeout</source>
        <translation>El servidor de correo ha dejado de responder</translation>
    </message>
    <message>
        <source>waiting for %1, received %2</source>
        <translation>el servidor de correo ha respondido %2 en lugar de %1</translation>
    </message>
    <message>
        <source>Invalid mail address: %1</source>
        <translation>Dirección de correo no válida: %1</translation>
    </message>
</context>
<context>
    <name>QObject</name>
    <message>
        <source>Field</source>
        <translation>Campo</translation>
    </message>
    <message>
        <source>Text label</source>
        <translation>Etiqueta de texto</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>Izquierda</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>Derecha</translation>
    </message>
    <message>
        <source>H.Center</source>
        <translation>Centro horizontal</translation>
    </message>
    <message>
        <source>Justify</source>
        <translation>Justificado</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Arriba</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Abajo</translation>
    </message>
    <message>
        <source>V.Center</source>
        <translation>Centro vertical</translation>
    </message>
    <message>
        <source>CustomerID</source>
        <translation>CustomerID</translation>
    </message>
    <message>
        <source>Customer Identifical Number</source>
        <translation>Número de cliente</translation>
    </message>
    <message>
        <source>CompanyName</source>
        <translation>CompanyName</translation>
    </message>
    <message>
        <source>Company&apos;s Name</source>
        <translation>Nombre de la empresa</translation>
    </message>
    <message>
        <source>ContactName</source>
        <translation>ContactName</translation>
    </message>
    <message>
        <source>Contact&apos;s Name</source>
        <translation>Nombre del contacto</translation>
    </message>
    <message>
        <source>ContactTitle</source>
        <translation>ContactTitle</translation>
    </message>
    <message>
        <source>Title of contact</source>
        <translation>Cargo del contacto</translation>
    </message>
    <message>
        <source>Address</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Company&apos;s Address</source>
        <translation>Dirección de la empresa</translation>
    </message>
    <message>
        <source>The file is not an %1 version 1.0 test data file.</source>
        <translation>No es un fichero de datos de prueba %1 de la versión 1.0.</translation>
    </message>
</context>
<context>
    <name>QtColorComboBox</name>
    <message>
        <source>Black</source>
        <translation>Negro</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Blanco</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Rojo</translation>
    </message>
    <message>
        <source>Dark red</source>
        <translation>Rojo oscuro</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Verde</translation>
    </message>
    <message>
        <source>Dark green</source>
        <translation>Verde oscuro</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Azul</translation>
    </message>
    <message>
        <source>Dark blue</source>
        <translation>Azul oscuro</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cian</translation>
    </message>
    <message>
        <source>Dark cyan</source>
        <translation>Cian oscuro</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Dark magenta</source>
        <translation>Magenta oscuro</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Amarillo</translation>
    </message>
    <message>
        <source>Dark yellow</source>
        <translation>Amarillo oscuro</translation>
    </message>
    <message>
        <source>Gray</source>
        <translation>Gris</translation>
    </message>
    <message>
        <source>Dark gray</source>
        <translation>Gris oscuro</translation>
    </message>
    <message>
        <source>Light gray</source>
        <translation>Gris claro</translation>
    </message>
    <message>
        <source>User color %1</source>
        <translation>Color propio %1</translation>
    </message>
    <message>
        <source>More...</source>
        <translation>Más...</translation>
    </message>
    <message>
        <source>User Color 99</source>
        <translation>Color propio 99</translation>
    </message>
</context>
<context>
    <name>VEColorCombo</name>
    <message>
        <source>Custom...</source>
        <translation>Otro...</translation>
    </message>
</context>
<context>
    <name>VEColorPicker</name>
    <message>
        <source>Choose color...</source>
        <translation>Elegir color...</translation>
    </message>
</context>
<context>
    <name>VERDBarcodePropDialogUI</name>
    <message>
        <source>Barcode properties</source>
        <translation>Propiedades del código de barras</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Código de barras</translation>
    </message>
    <message>
        <source>Item source type:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Barcode type</source>
        <translation>Tipo de código</translation>
    </message>
    <message>
        <source>Datasource column</source>
        <translation>Columna del origen de datos</translation>
    </message>
    <message>
        <source>Static barcode data</source>
        <translation>Datos fijos del código</translation>
    </message>
    <message>
        <source>Appearance</source>
        <translation>Aspecto</translation>
    </message>
    <message>
        <source>Height ratio</source>
        <translation>Proporción de altura</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Border type</source>
        <translation>Tipo de borde</translation>
    </message>
    <message>
        <source>No border</source>
        <translation>Sin borde</translation>
    </message>
    <message>
        <source>Bind</source>
        <translation>Arriba y abajo</translation>
    </message>
    <message>
        <source>Box</source>
        <translation>Marco</translation>
    </message>
    <message>
        <source>Whitespace</source>
        <translation>Margen en blanco</translation>
    </message>
    <message>
        <source>Border width</source>
        <translation>Grosor del borde</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Giro</translation>
    </message>
    <message>
        <source>Foreground color</source>
        <translation>Color de las barras</translation>
    </message>
    <message>
        <source>Show barcode text</source>
        <translation>Mostrar el texto del código</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>Color de fondo</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Structured primary message (Maxicode and Composite)</source>
        <translation>Mensaje primario estructurado (Maxicode y compuestos)</translation>
    </message>
    <message>
        <source>Encoding mode (Maxicode and Composite)</source>
        <translation>Modo de codificación (Maxicode y compuestos)</translation>
    </message>
    <message>
        <source>Error correction level (PDF417 and QR Code) </source>
        <translation>Nivel de corrección de errores (PDF417 y QR) </translation>
    </message>
    <message>
        <source>Number of columns (PDF417)</source>
        <translation>Número de columnas (PDF417)</translation>
    </message>
    <message>
        <source>Version (QR Code)</source>
        <translation>Versión (QR)</translation>
    </message>
</context>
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
    <name>VERDCodeEditDialog</name>
    <message>
        <source>Code editor</source>
        <translation>Editor de código</translation>
    </message>
</context>
<context>
    <name>VERDCondFormatButton</name>
    <message>
        <source>Conditional format...</source>
        <translation>Formato condicional...</translation>
    </message>
</context>
<context>
    <name>VERDConnectionDialog</name>
    <message>
        <source>Connected</source>
        <translation>Conectada</translation>
    </message>
    <message>
        <source>Disconnected</source>
        <translation>Desconectada</translation>
    </message>
    <message>
        <source>db%1</source>
        <translation>bd%1</translation>
    </message>
    <message>
        <source>Connection error</source>
        <translation>Error de conexión</translation>
    </message>
    <message>
        <source>Could not load %1 database driver.</source>
        <translation>No se puede cargar el controlador de base de datos %1.</translation>
    </message>
    <message>
        <source>Are you sure to remove SQL connection %1?</source>
        <translation>¿Quiere eliminar la conexión SQL %1?</translation>
    </message>
</context>
<context>
    <name>VERDCrossTabCellModel</name>
    <message>
        <source>Corner header</source>
        <translation>Cabecera de la esquina</translation>
    </message>
    <message>
        <source>Column header</source>
        <translation>Cabecera de columna</translation>
    </message>
    <message>
        <source>Side summary header</source>
        <translation>Cabecera del total lateral</translation>
    </message>
    <message>
        <source>Row header</source>
        <translation>Cabecera de fila</translation>
    </message>
    <message>
        <source>Data</source>
        <translation>Datos</translation>
    </message>
    <message>
        <source>Side summary data</source>
        <translation>Datos del total lateral</translation>
    </message>
    <message>
        <source>Bottom summary header</source>
        <translation>Cabecera del total inferior</translation>
    </message>
    <message>
        <source>Bottom summary data</source>
        <translation>Datos del total inferior</translation>
    </message>
    <message>
        <source>Cross summary data</source>
        <translation>Total general</translation>
    </message>
</context>
<context>
    <name>VERDCrossTabDialog</name>
    <message>
        <source>Cross tab settings</source>
        <translation>Propiedades de la tabla cruzada</translation>
    </message>
    <message>
        <source>Table properties</source>
        <translation>Tabla</translation>
    </message>
    <message>
        <source>Table data source</source>
        <translation>Origen de datos de la tabla</translation>
    </message>
    <message>
        <source>Data source ID</source>
        <translation>Origen de datos</translation>
    </message>
    <message>
        <source>Hidden columns</source>
        <translation>Columnas ocultas</translation>
    </message>
    <message>
        <source>Comma separated list of hidden data columns</source>
        <translation>Columnas de datos que se ocultan, separadas por comas</translation>
    </message>
    <message>
        <source>Column title source</source>
        <translation>Origen de los títulos de columna</translation>
    </message>
    <message>
        <source>Sizes and spaces</source>
        <translation>Tamaños y espacios</translation>
    </message>
    <message>
        <source>Column widths</source>
        <translation>Ancho de las columnas</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Row heights</source>
        <translation>Alto de las filas</translation>
    </message>
    <message>
        <source>Cell padding</source>
        <translation>Margen de las celdas</translation>
    </message>
    <message>
        <source>Cell spacing</source>
        <translation>Espacio entre celdas</translation>
    </message>
    <message>
        <source>Table spacing</source>
        <translation>Espacio entre tablas</translation>
    </message>
    <message>
        <source>Space between tables when table breaks to new line</source>
        <translation>Espacio entre los tramos de una tabla que no cabe a lo ancho</translation>
    </message>
    <message>
        <source>Section sizes</source>
        <translation>Tamaños por zonas</translation>
    </message>
    <message>
        <source>Header column width</source>
        <translation>Ancho de la cabecera</translation>
    </message>
    <message>
        <source>Data column width</source>
        <translation>Ancho de los datos</translation>
    </message>
    <message>
        <source>Total column width</source>
        <translation>Ancho del total</translation>
    </message>
    <message>
        <source>Header row height</source>
        <translation>Alto de la cabecera</translation>
    </message>
    <message>
        <source>Data row height</source>
        <translation>Alto de los datos</translation>
    </message>
    <message>
        <source>Total row height</source>
        <translation>Alto del total</translation>
    </message>
    <message>
        <source>Show table parts</source>
        <translation>Partes visibles</translation>
    </message>
    <message>
        <source>Column header</source>
        <translation>Cabecera de columna</translation>
    </message>
    <message>
        <source>Row header</source>
        <translation>Cabecera de fila</translation>
    </message>
    <message>
        <source>Bottom summary</source>
        <translation>Total inferior</translation>
    </message>
    <message>
        <source>Side summary</source>
        <translation>Total lateral</translation>
    </message>
    <message>
        <source>Break table when page breaks</source>
        <translation>Partir la tabla entre páginas</translation>
    </message>
    <message>
        <source>Cell properties</source>
        <translation>Celdas</translation>
    </message>
    <message>
        <source>Foreground</source>
        <translation>Contenido</translation>
    </message>
    <message>
        <source>Data</source>
        <translation>Datos</translation>
    </message>
    <message>
        <source>Data type</source>
        <translation>Tipo de dato</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>Numeric</source>
        <translation>Número</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Fecha</translation>
    </message>
    <message>
        <source>DateTime</source>
        <translation>Fecha y hora</translation>
    </message>
    <message>
        <source>Boolean</source>
        <translation>Booleano</translation>
    </message>
    <message>
        <source>Static cell text</source>
        <translation>Texto fijo de la celda</translation>
    </message>
    <message>
        <source>Format arg string</source>
        <translation>Plantilla de formato</translation>
    </message>
    <message>
        <source>Style</source>
        <translation>Estilo</translation>
    </message>
    <message>
        <source>Font</source>
        <translation>Fuente</translation>
    </message>
    <message>
        <source>Font size</source>
        <translation>Tamaño</translation>
    </message>
    <message>
        <source>Bold</source>
        <translation>Negrita</translation>
    </message>
    <message>
        <source>Italic</source>
        <translation>Cursiva</translation>
    </message>
    <message>
        <source>Underline</source>
        <translation>Subrayado</translation>
    </message>
    <message>
        <source>Text color</source>
        <translation>Color del texto</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Giro</translation>
    </message>
    <message>
        <source>Align</source>
        <translation>Alineación</translation>
    </message>
    <message>
        <source>Horizontally</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>Izquierda</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>Derecha</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>Centro</translation>
    </message>
    <message>
        <source>Vertically</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Arriba</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Abajo</translation>
    </message>
    <message>
        <source>Background</source>
        <translation>Fondo</translation>
    </message>
    <message>
        <source>Background mode</source>
        <translation>Modo de fondo</translation>
    </message>
    <message>
        <source>Transparent</source>
        <translation>Transparente</translation>
    </message>
    <message>
        <source>Opaque</source>
        <translation>Opaco</translation>
    </message>
    <message>
        <source>Fill pattern</source>
        <translation>Trama</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>Color de fondo</translation>
    </message>
    <message>
        <source>Number</source>
        <translation>Número</translation>
    </message>
    <message>
        <source>Number format</source>
        <translation>Formato del número</translation>
    </message>
    <message>
        <source>Formatted number</source>
        <translation>Dar formato al número</translation>
    </message>
    <message>
        <source>Localized</source>
        <translation>Con la configuración regional</translation>
    </message>
    <message>
        <source>Blank if zero</source>
        <translation>En blanco si es cero</translation>
    </message>
    <message>
        <source>Format code</source>
        <translation>Código de formato</translation>
    </message>
    <message>
        <source>Precision</source>
        <translation>Precisión</translation>
    </message>
    <message>
        <source>Field width</source>
        <translation>Ancho del campo</translation>
    </message>
    <message>
        <source>Fill character</source>
        <translation>Carácter de relleno</translation>
    </message>
    <message>
        <source>Borders</source>
        <translation>Bordes</translation>
    </message>
    <message>
        <source>Pivot table</source>
        <translation>Tabla dinámica</translation>
    </message>
    <message>
        <source>Pivot table settings</source>
        <translation>Opciones de la tabla dinámica</translation>
    </message>
    <message>
        <source>Create Pivot table</source>
        <translation>Crear una tabla dinámica</translation>
    </message>
    <message>
        <source>Aggregate function</source>
        <translation>Función de agregado</translation>
    </message>
    <message>
        <source>Count</source>
        <translation>Cuenta</translation>
    </message>
    <message>
        <source>Summary</source>
        <translation>Suma</translation>
    </message>
    <message>
        <source>Average</source>
        <translation>Media</translation>
    </message>
    <message>
        <source>Standard deviation</source>
        <translation>Desviación típica</translation>
    </message>
    <message>
        <source>Minimum</source>
        <translation>Mínimo</translation>
    </message>
    <message>
        <source>Maximum</source>
        <translation>Máximo</translation>
    </message>
    <message>
        <source>Row source</source>
        <translation>Cabeceras de columna</translation>
    </message>
    <message>
        <source>Column source</source>
        <translation>Cabeceras de fila</translation>
    </message>
    <message>
        <source>Value source</source>
        <translation>Valores</translation>
    </message>
    <message>
        <source>Its values head the columns of the table</source>
        <translation>Campo cuyos valores encabezan las columnas de la tabla</translation>
    </message>
    <message>
        <source>Its values head the rows of the table</source>
        <translation>Campo cuyos valores encabezan las filas de la tabla</translation>
    </message>
    <message>
        <source>Auto sort header data</source>
        <translation>Ordenar las cabeceras</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceDialog</name>
    <message>
        <source>File name</source>
        <translation>Fichero</translation>
    </message>
    <message>
        <source>Http URL</source>
        <translation>URL de HTTP</translation>
    </message>
    <message>
        <source>Ftp URL</source>
        <translation>URL de FTP</translation>
    </message>
    <message>
        <source>Parameter ID</source>
        <translation>ID del parámetro</translation>
    </message>
    <message>
        <source>Group ID</source>
        <translation>ID del grupo</translation>
    </message>
    <message>
        <source>Parent datasource ID</source>
        <translation>ID del origen padre</translation>
    </message>
    <message>
        <source>DataSource%1</source>
        <translation>Origen%1</translation>
    </message>
    <message>
        <source>Are you sure to remove datasource %1?</source>
        <translation>¿Quiere eliminar el origen de datos %1?</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Invalid parent ID: %1</source>
        <translation>ID del padre no válido: %1</translation>
    </message>
    <message>
        <source>Column id</source>
        <translation>Columna</translation>
    </message>
    <message>
        <source>Description</source>
        <translation>Descripción</translation>
    </message>
    <message>
        <source>Connection OK</source>
        <translation>Conexión correcta</translation>
    </message>
    <message>
        <source>Connection succeded!</source>
        <translation>La conexión se ha establecido.</translation>
    </message>
    <message>
        <source>Connection error</source>
        <translation>Error de conexión</translation>
    </message>
    <message>
        <source>SQL Error %1</source>
        <translation>Error de SQL %1</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceDialogUI</name>
    <message>
        <source>Data source settings</source>
        <translation>Configuración de los orígenes de datos</translation>
    </message>
    <message>
        <source>Data sources</source>
        <translation>Orígenes de datos</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Data source properties</source>
        <translation>Propiedades del origen de datos</translation>
    </message>
    <message>
        <source>Data source type</source>
        <translation>Tipo de origen</translation>
    </message>
    <message>
        <source>SQL query</source>
        <translation>Consulta SQL</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>XML</source>
        <translation>XML</translation>
    </message>
    <message>
        <source>String list</source>
        <translation>Lista de textos</translation>
    </message>
    <message>
        <source>Item model</source>
        <translation>Modelo de datos</translation>
    </message>
    <message>
        <source>Custom</source>
        <translation>Personalizado</translation>
    </message>
    <message>
        <source>Enabled</source>
        <translation>Activo</translation>
    </message>
    <message>
        <source>Data source ID</source>
        <translation>ID del origen</translation>
    </message>
    <message>
        <source>Parent datasource</source>
        <translation>Origen padre</translation>
    </message>
    <message>
        <source>Opening/running role</source>
        <translation>Cuándo se abre</translation>
    </message>
    <message>
        <source>Begining of the report</source>
        <translation>Al empezar el informe</translation>
    </message>
    <message>
        <source>Child datasource (subquery)</source>
        <translation>Origen hijo (subconsulta)</translation>
    </message>
    <message>
        <source>When group change</source>
        <translation>Al cambiar un grupo</translation>
    </message>
    <message>
        <source>Subreport iteration</source>
        <translation>Iteración de subinformes</translation>
    </message>
    <message>
        <source>Primary key column index</source>
        <translation>Columna de la clave</translation>
    </message>
    <message>
        <source>Location type</source>
        <translation>Ubicación</translation>
    </message>
    <message>
        <source>Static</source>
        <translation>Estática</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Fichero</translation>
    </message>
    <message>
        <source>Http</source>
        <translation>HTTP</translation>
    </message>
    <message>
        <source>Ftp</source>
        <translation>FTP</translation>
    </message>
    <message>
        <source>Parameter</source>
        <translation>Parámetro</translation>
    </message>
    <message>
        <source>Allow empty data source</source>
        <translation>Admitir un origen sin datos</translation>
    </message>
    <message>
        <source>File name</source>
        <translation>Fichero</translation>
    </message>
    <message>
        <source>SQL Query</source>
        <translation>Consulta SQL</translation>
    </message>
    <message>
        <source>Identification</source>
        <translation>Identificación</translation>
    </message>
    <message>
        <source>Connection ID</source>
        <translation>ID de la conexión</translation>
    </message>
    <message>
        <source>Query</source>
        <translation>Consulta</translation>
    </message>
    <message>
        <source>Test Query</source>
        <translation>Probar la consulta</translation>
    </message>
    <message>
        <source>Database connection</source>
        <translation>Conexión a la base de datos</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Connection options</source>
        <translation>Opciones de conexión</translation>
    </message>
    <message>
        <source>Forward only mode</source>
        <translation>Solo hacia delante</translation>
    </message>
    <message>
        <source>Force update on stepping backward in relation</source>
        <translation>Actualizar al retroceder en la relación</translation>
    </message>
    <message>
        <source>Use private database connection</source>
        <translation>Usar una conexión propia</translation>
    </message>
    <message>
        <source>Private connection parameters</source>
        <translation>Parámetros de la conexión propia</translation>
    </message>
    <message>
        <source>Driver</source>
        <translation>Controlador</translation>
    </message>
    <message>
        <source>Port</source>
        <translation>Puerto</translation>
    </message>
    <message>
        <source>Default</source>
        <translation>Por defecto</translation>
    </message>
    <message>
        <source>Host</source>
        <translation>Servidor</translation>
    </message>
    <message>
        <source>Database</source>
        <translation>Base de datos</translation>
    </message>
    <message>
        <source>Username</source>
        <translation>Usuario</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Contraseña</translation>
    </message>
    <message>
        <source>Test</source>
        <translation>Probar</translation>
    </message>
    <message>
        <source>Query test</source>
        <translation>Prueba de la consulta</translation>
    </message>
    <message>
        <source>Text datasource</source>
        <translation>Origen de datos de texto</translation>
    </message>
    <message>
        <source>Column delimiter:</source>
        <translation>Separador de columnas:</translation>
    </message>
    <message>
        <source>Tab</source>
        <translation>Tabulador</translation>
    </message>
    <message>
        <source>Comma</source>
        <translation>Coma</translation>
    </message>
    <message>
        <source>Semicolon</source>
        <translation>Punto y coma</translation>
    </message>
    <message>
        <source>Space</source>
        <translation>Espacio</translation>
    </message>
    <message>
        <source>Vertical bar</source>
        <translation>Barra vertical</translation>
    </message>
    <message>
        <source>Custom delimiter character:</source>
        <translation>Carácter separador:</translation>
    </message>
    <message>
        <source>Encoding</source>
        <translation>Codificación</translation>
    </message>
    <message>
        <source>First row as column header</source>
        <translation>La primera fila da nombre a las columnas</translation>
    </message>
    <message>
        <source>Static text:</source>
        <translation>Texto estático:</translation>
    </message>
    <message>
        <source>XML datasource</source>
        <translation>Origen de datos XML</translation>
    </message>
    <message>
        <source>Static XML string</source>
        <translation>XML estático</translation>
    </message>
    <message>
        <source>QStringList datasource</source>
        <translation>Origen de datos de lista de textos</translation>
    </message>
    <message>
        <source>String list ID:</source>
        <translation>ID de la lista:</translation>
    </message>
    <message>
        <source>Item model datasource</source>
        <translation>Origen de datos de modelo</translation>
    </message>
    <message>
        <source>Item model ID</source>
        <translation>ID del modelo</translation>
    </message>
    <message>
        <source>Use model appearance roles</source>
        <translation>Usar el aspecto que da el modelo</translation>
    </message>
    <message>
        <source>Relation Data Specification</source>
        <translation>Especificación de la relación</translation>
    </message>
    <message>
        <source>Custom datasource</source>
        <translation>Origen de datos personalizado</translation>
    </message>
    <message>
        <source>Custom specification:</source>
        <translation>Especificación:</translation>
    </message>
    <message>
        <source>Description:</source>
        <translation>Descripción:</translation>
    </message>
    <message>
        <source>Columns</source>
        <translation>Columnas</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceTree</name>
    <message>
        <source>Data Sources</source>
        <translation>Orígenes de datos</translation>
    </message>
    <message>
        <source>Variables</source>
        <translation>Variables</translation>
    </message>
    <message>
        <source>System Variables</source>
        <translation>Variables del sistema</translation>
    </message>
    <message>
        <source>Parameters</source>
        <translation>Parámetros</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceTreeDockWidget</name>
    <message>
        <source>Data Source Manager</source>
        <translation>Gestor de orígenes de datos</translation>
    </message>
    <message>
        <source>Data Sources</source>
        <translation>Orígenes de datos</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceTypeDialogUI</name>
    <message>
        <source>Datasource type</source>
        <translation>Tipo de origen de datos</translation>
    </message>
    <message>
        <source>Datasource types</source>
        <translation>Tipos de origen</translation>
    </message>
    <message>
        <source>SQL query</source>
        <translation>Consulta SQL</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>XML</source>
        <translation>XML</translation>
    </message>
    <message>
        <source>String list</source>
        <translation>Lista de textos</translation>
    </message>
    <message>
        <source>Item model</source>
        <translation>Modelo de datos</translation>
    </message>
    <message>
        <source>Custom</source>
        <translation>Personalizado</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Crear</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Cancelar</translation>
    </message>
</context>
<context>
    <name>VERDDetailDialog</name>
    <message>
        <source>Are you sure to remove an already existed detail section:
%1?</source>
        <translation>¿Quiere eliminar esta sección de detalle?
%1</translation>
    </message>
    <message>
        <source>Invalid data</source>
        <translation>Datos no válidos</translation>
    </message>
    <message>
        <source>Primary and secondary data source must be different.</source>
        <translation>El origen de datos principal y el secundario deben ser distintos.</translation>
    </message>
</context>
<context>
    <name>VERDDetailDialogUI</name>
    <message>
        <source>Detail settings</source>
        <translation>Configuración de los detalles</translation>
    </message>
    <message>
        <source>Details</source>
        <translation>Detalles</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Detail properties</source>
        <translation>Propiedades del detalle</translation>
    </message>
    <message>
        <source>Detail ID</source>
        <translation>ID del detalle</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Alto</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Data source</source>
        <translation>Origen de datos</translation>
    </message>
    <message>
        <source>Page break</source>
        <translation>Salto de página</translation>
    </message>
    <message>
        <source>Break condition (logical expression)</source>
        <translation>Condición de salto (expresión lógica)</translation>
    </message>
    <message>
        <source>Starts on new page</source>
        <translation>Empieza en página nueva</translation>
    </message>
    <message>
        <source>Special</source>
        <translation>Especial</translation>
    </message>
    <message>
        <source>Secondary data source</source>
        <translation>Origen de datos secundario</translation>
    </message>
    <message>
        <source>Alternating rows</source>
        <translation>Filas alternas</translation>
    </message>
    <message>
        <source>Alternating mode</source>
        <translation>Filas resaltadas</translation>
    </message>
    <message>
        <source>Disabled</source>
        <translation>Ninguna</translation>
    </message>
    <message>
        <source>Odd rows</source>
        <translation>Filas impares</translation>
    </message>
    <message>
        <source>Even rows</source>
        <translation>Filas pares</translation>
    </message>
    <message>
        <source>Use default background color</source>
        <translation>Usar el color de fondo por defecto</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>Color de fondo</translation>
    </message>
    <message>
        <source>Groups...</source>
        <translation>Grupos...</translation>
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
    <message>
        <source>%1 has been changed elsewhere since it was opened here.
Do you want to replace it?</source>
        <translation>%1 se ha cambiado en otro sitio desde que se abrió aquí.
¿Desea reemplazarlo?</translation>
    </message>
</context>
<context>
    <name>VERDExpressionBuilderDialog</name>
    <message>
        <source>Expression Builder</source>
        <translation>Generador de expresiones</translation>
    </message>
    <message>
        <source>Field source type:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Data source:</source>
        <translation>Origen de datos:</translation>
    </message>
    <message>
        <source>Data source function:</source>
        <translation>Función del origen:</translation>
    </message>
    <message>
        <source>Column:</source>
        <translation>Columna:</translation>
    </message>
    <message>
        <source>Value function:</source>
        <translation>Función del valor:</translation>
    </message>
    <message>
        <source>Variable:</source>
        <translation>Variable:</translation>
    </message>
    <message>
        <source>Parameter:</source>
        <translation>Parámetro:</translation>
    </message>
    <message>
        <source>Data Sources</source>
        <translation>Orígenes de datos</translation>
    </message>
    <message>
        <source>Role:</source>
        <translation>Rol:</translation>
    </message>
    <message>
        <source>Clear</source>
        <translation>Borrar</translation>
    </message>
</context>
<context>
    <name>VERDFieldExpWidgetUI</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Build expression...</source>
        <translation>Generar expresión...</translation>
    </message>
</context>
<context>
    <name>VERDFieldPropDialog</name>
    <message>
        <source>Field settings. ID:%1</source>
        <translation>Propiedades del campo. ID: %1</translation>
    </message>
    <message>
        <source>Field</source>
        <translation>Campo</translation>
    </message>
</context>
<context>
    <name>VERDFieldPropDialogUI</name>
    <message>
        <source>Field properties</source>
        <translation>Propiedades del campo</translation>
    </message>
    <message>
        <source>Field source type:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Data type:</source>
        <translation>Tipo de dato:</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>Numeric</source>
        <translation>Número</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Fecha</translation>
    </message>
    <message>
        <source>DateTime</source>
        <translation>Fecha y hora</translation>
    </message>
    <message>
        <source>Time</source>
        <translation>Hora</translation>
    </message>
    <message>
        <source>Boolean</source>
        <translation>Booleano</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Number formating</source>
        <translation>Dar formato al número</translation>
    </message>
    <message>
        <source>Use localized settings</source>
        <translation>Usar la configuración regional</translation>
    </message>
    <message>
        <source>Blank if value equals zero</source>
        <translation>En blanco si es cero</translation>
    </message>
    <message>
        <source>Decimals</source>
        <translation>Decimales</translation>
    </message>
    <message>
        <source>Decimal precision</source>
        <translation>Número de decimales</translation>
    </message>
    <message>
        <source>Field width</source>
        <translation>Ancho del campo</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Format character</source>
        <translation>Carácter de formato</translation>
    </message>
    <message>
        <source>Date/Time</source>
        <translation>Fecha y hora</translation>
    </message>
    <message>
        <source>Date / DateTime format:</source>
        <translation>Formato de fecha y hora:</translation>
    </message>
</context>
<context>
    <name>VERDFillPatternCombo</name>
    <message>
        <source>No fill</source>
        <translation>Sin relleno</translation>
    </message>
    <message>
        <source>Solid</source>
        <translation>Sólido</translation>
    </message>
    <message>
        <source>Dense1</source>
        <translation>Densa 1</translation>
    </message>
    <message>
        <source>Dense2</source>
        <translation>Densa 2</translation>
    </message>
    <message>
        <source>Dense3</source>
        <translation>Densa 3</translation>
    </message>
    <message>
        <source>Dense4</source>
        <translation>Densa 4</translation>
    </message>
    <message>
        <source>Dense5</source>
        <translation>Densa 5</translation>
    </message>
    <message>
        <source>Dense6</source>
        <translation>Densa 6</translation>
    </message>
    <message>
        <source>Dense7</source>
        <translation>Densa 7</translation>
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
        <source>Cross</source>
        <translation>Cuadrícula</translation>
    </message>
    <message>
        <source>B.diagonal</source>
        <translation>Diagonal ascendente</translation>
    </message>
    <message>
        <source>F.diagonal</source>
        <translation>Diagonal descendente</translation>
    </message>
    <message>
        <source>Diagonal cross</source>
        <translation>Cuadrícula diagonal</translation>
    </message>
    <message>
        <source>Linear gradient</source>
        <translation>Degradado lineal</translation>
    </message>
    <message>
        <source>Concial gradient</source>
        <translation>Degradado cónico</translation>
    </message>
    <message>
        <source>Radial gradient</source>
        <translation>Degradado radial</translation>
    </message>
    <message>
        <source>Texture</source>
        <translation>Textura</translation>
    </message>
</context>
<context>
    <name>VERDGraphItemTestDialog</name>
    <message>
        <source>Dialog</source>
        <translation>Diálogo</translation>
    </message>
    <message>
        <source>Basic options</source>
        <translation>Opciones básicas</translation>
    </message>
    <message>
        <source>String:</source>
        <translation>Texto:</translation>
    </message>
    <message>
        <source>Integer:</source>
        <translation>Entero:</translation>
    </message>
    <message>
        <source>Double:</source>
        <translation>Decimal:</translation>
    </message>
    <message>
        <source>Date:</source>
        <translation>Fecha:</translation>
    </message>
    <message>
        <source>Datetime:</source>
        <translation>Fecha y hora:</translation>
    </message>
    <message>
        <source>Time:</source>
        <translation>Hora:</translation>
    </message>
    <message>
        <source>Checkbox</source>
        <translation>Casilla</translation>
    </message>
    <message>
        <source>RadioButton1</source>
        <translation>Opción 1</translation>
    </message>
    <message>
        <source>RadioButton2</source>
        <translation>Opción 2</translation>
    </message>
    <message>
        <source>Combobox:</source>
        <translation>Lista:</translation>
    </message>
    <message>
        <source>Cherry</source>
        <translation>Cereza</translation>
    </message>
    <message>
        <source>Apple</source>
        <translation>Manzana</translation>
    </message>
    <message>
        <source>Banana</source>
        <translation>Plátano</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Naranja</translation>
    </message>
    <message>
        <source>Grapefruit</source>
        <translation>Pomelo</translation>
    </message>
    <message>
        <source>Strawberry</source>
        <translation>Fresa</translation>
    </message>
    <message>
        <source>Dial:</source>
        <translation>Dial:</translation>
    </message>
    <message>
        <source>Slider:</source>
        <translation>Deslizador:</translation>
    </message>
    <message>
        <source>Slider 2:</source>
        <translation>Deslizador 2:</translation>
    </message>
    <message>
        <source>Description</source>
        <translation>Descripción</translation>
    </message>
    <message>
        <source>Graph</source>
        <translation>Gráfico</translation>
    </message>
    <message>
        <source>Number of columns:</source>
        <translation>Número de columnas:</translation>
    </message>
    <message>
        <source>Color1:</source>
        <translation>Color 1:</translation>
    </message>
    <message>
        <source>Color2:</source>
        <translation>Color 2:</translation>
    </message>
    <message>
        <source>Color3:</source>
        <translation>Color 3:</translation>
    </message>
</context>
<context>
    <name>VERDGraphPropDialogUI</name>
    <message>
        <source>Graph/Custom item properties</source>
        <translation>Propiedades del gráfico</translation>
    </message>
    <message>
        <source>Graph/Custom item</source>
        <translation>Gráfico o elemento personalizado</translation>
    </message>
    <message>
        <source>Item resource:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Class ID:</source>
        <translation>ID de la clase:</translation>
    </message>
    <message>
        <source>Datasource column:</source>
        <translation>Columna del origen de datos:</translation>
    </message>
    <message>
        <source>Graph/Item static definition:</source>
        <translation>Definición fija:</translation>
    </message>
</context>
<context>
    <name>VERDGroupDialog</name>
    <message>
        <source>Data grouping [%1]</source>
        <translation>Agrupación de datos [%1]</translation>
    </message>
    <message>
        <source>Group%1</source>
        <translation>Grupo%1</translation>
    </message>
    <message>
        <source>Are you sure to remove group(s):%1?</source>
        <translation>¿Quiere eliminar estos grupos?%1</translation>
    </message>
</context>
<context>
    <name>VERDGroupDialogUI</name>
    <message>
        <source>Dialog</source>
        <translation>Diálogo</translation>
    </message>
    <message>
        <source>Groups</source>
        <translation>Grupos</translation>
    </message>
    <message>
        <source>Group settings</source>
        <translation>Configuración del grupo</translation>
    </message>
    <message>
        <source>Identify</source>
        <translation>Identificación</translation>
    </message>
    <message>
        <source>Group ID</source>
        <translation>ID del grupo</translation>
    </message>
    <message>
        <source>Group expression</source>
        <translation>Expresión del grupo</translation>
    </message>
    <message>
        <source>Header and Footer</source>
        <translation>Cabecera y pie</translation>
    </message>
    <message>
        <source>Group header</source>
        <translation>Cabecera de grupo</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Group footer</source>
        <translation>Pie de grupo</translation>
    </message>
    <message>
        <source>Reprint header on new page</source>
        <translation>Repetir la cabecera en cada página</translation>
    </message>
    <message>
        <source>Page break</source>
        <translation>Salto de página</translation>
    </message>
    <message>
        <source>Break condition (logical expression)</source>
        <translation>Condición de salto (expresión lógica)</translation>
    </message>
    <message>
        <source>Always starts on new page</source>
        <translation>Empieza siempre en página nueva</translation>
    </message>
    <message>
        <source>Reset variables</source>
        <translation>Variables que reinicia</translation>
    </message>
</context>
<context>
    <name>VERDImagePropDialog</name>
    <message>
        <source>Select SVG file</source>
        <translation>Elegir un fichero SVG</translation>
    </message>
    <message>
        <source>Select image file</source>
        <translation>Elegir un fichero de imagen</translation>
    </message>
    <message>
        <source>Images (*.png *.jpg *.jpeg *.gif *.xpm *.bmp *.pbm *.ppm *.tiff *.svg)</source>
        <translation>Imágenes (*.png *.jpg *.jpeg *.gif *.xpm *.bmp *.pbm *.ppm *.tiff *.svg)</translation>
    </message>
    <message>
        <source>SVG files (*.svg *.SVG)</source>
        <translation>Ficheros SVG (*.svg *.SVG)</translation>
    </message>
</context>
<context>
    <name>VERDImagePropDialogUI</name>
    <message>
        <source>Image properties</source>
        <translation>Propiedades de la imagen</translation>
    </message>
    <message>
        <source>Source</source>
        <translation>Origen</translation>
    </message>
    <message>
        <source>Format</source>
        <translation>Formato</translation>
    </message>
    <message>
        <source>Image format:</source>
        <translation>Formato de la imagen:</translation>
    </message>
    <message>
        <source>Native/Binary</source>
        <translation>Nativo (binario)</translation>
    </message>
    <message>
        <source>Base64 encoded</source>
        <translation>Codificado en Base64</translation>
    </message>
    <message>
        <source>SVG format</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>Anclar a la derecha</translation>
    </message>
    <message>
        <source>Horizontal alignment:</source>
        <translation>Alineación horizontal:</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>Izquierda</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>Centro</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>Derecha</translation>
    </message>
    <message>
        <source>HTML width:</source>
        <translation>Ancho en HTML:</translation>
    </message>
    <message>
        <source>Vertical alignment:</source>
        <translation>Alineación vertical:</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Arriba</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Abajo</translation>
    </message>
    <message>
        <source>HTML height:</source>
        <translation>Alto en HTML:</translation>
    </message>
    <message>
        <source>Scale</source>
        <translation>Escala</translation>
    </message>
    <message>
        <source>Aspect ratio</source>
        <translation>Proporciones</translation>
    </message>
    <message>
        <source>Keep aspect ratio</source>
        <translation>Mantenerlas</translation>
    </message>
    <message>
        <source>Keep aspect ratio by expanding</source>
        <translation>Mantenerlas, ampliando</translation>
    </message>
    <message>
        <source>Ignore aspect ratio</source>
        <translation>No mantenerlas</translation>
    </message>
    <message>
        <source>Transformation</source>
        <translation>Suavizado</translation>
    </message>
    <message>
        <source>Off (fast)</source>
        <translation>Sin suavizar (rápido)</translation>
    </message>
    <message>
        <source>Smooth transformation (slow)</source>
        <translation>Suavizar (lento)</translation>
    </message>
    <message>
        <source>Preview</source>
        <translation>Vista previa</translation>
    </message>
    <message>
        <source>IMAGE</source>
        <translation>IMAGEN</translation>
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
    <name>VERDItemSourcePanel</name>
    <message>
        <source>Item source</source>
        <translation>Origen del elemento</translation>
    </message>
    <message>
        <source>Item source type:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Expression:</source>
        <translation>Expresión:</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Cannot read %1.</source>
        <translation>No se puede leer %1.</translation>
    </message>
</context>
<context>
    <name>VERDItemSourceSelector</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Source Type:</source>
        <translation>Tipo de origen:</translation>
    </message>
    <message>
        <source>Data Type:</source>
        <translation>Tipo de dato:</translation>
    </message>
    <message>
        <source>Location:</source>
        <translation>Ubicación:</translation>
    </message>
</context>
<context>
    <name>VERDItemSourceTypeCombo</name>
    <message>
        <source>Static</source>
        <translation>Fijo</translation>
    </message>
    <message>
        <source>Data source</source>
        <translation>Origen de datos</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Fichero</translation>
    </message>
    <message>
        <source>File name from data source</source>
        <translation>Fichero indicado por el origen de datos</translation>
    </message>
    <message>
        <source>Parameter</source>
        <translation>Parámetro</translation>
    </message>
    <message>
        <source>URL</source>
        <translation>URL</translation>
    </message>
    <message>
        <source>URL from data source</source>
        <translation>URL indicada por el origen de datos</translation>
    </message>
    <message>
        <source>Internal document</source>
        <translation>Documento interno</translation>
    </message>
    <message>
        <source>Variable</source>
        <translation>Variable</translation>
    </message>
    <message>
        <source>System variable</source>
        <translation>Variable del sistema</translation>
    </message>
    <message>
        <source>Script expression</source>
        <translation>Expresión de script</translation>
    </message>
    <message>
        <source>Template</source>
        <translation>Plantilla</translation>
    </message>
    <message>
        <source>File name</source>
        <translation>Nombre del fichero</translation>
    </message>
    <message>
        <source>Data source column</source>
        <translation>Columna del origen de datos</translation>
    </message>
    <message>
        <source>Parameter ID</source>
        <translation>ID del parámetro</translation>
    </message>
    <message>
        <source>Source URL</source>
        <translation>URL de origen</translation>
    </message>
    <message>
        <source>Internal content ID:</source>
        <translation>ID del contenido interno:</translation>
    </message>
    <message>
        <source>Variable ID</source>
        <translation>ID de la variable</translation>
    </message>
    <message>
        <source>System Var.ID</source>
        <translation>ID de la variable del sistema</translation>
    </message>
    <message>
        <source>Template expression</source>
        <translation>Expresión de plantilla</translation>
    </message>
</context>
<context>
    <name>VERDLabelOptWidgetUI</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Description / title:</source>
        <translation>Descripción o título:</translation>
    </message>
    <message>
        <source>Template arg() string:</source>
        <translation>Plantilla de arg():</translation>
    </message>
    <message>
        <source>Background mode:</source>
        <translation>Modo de fondo:</translation>
    </message>
    <message>
        <source>Transparent</source>
        <translation>Transparente</translation>
    </message>
    <message>
        <source>Filled background</source>
        <translation>Con relleno</translation>
    </message>
    <message>
        <source>Background color:</source>
        <translation>Color de fondo:</translation>
    </message>
    <message>
        <source>Word wrapping</source>
        <translation>Ajuste de línea</translation>
    </message>
    <message>
        <source>Background only in Designer</source>
        <translation>Fondo solo en el diseñador</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>Altura automática</translation>
    </message>
    <message>
        <source>Pin to left</source>
        <translation>Anclar a la izquierda</translation>
    </message>
    <message>
        <source>Hide repeated values</source>
        <translation>Ocultar valores repetidos</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>Anclar a la derecha</translation>
    </message>
</context>
<context>
    <name>VERDLabelPropDialog</name>
    <message>
        <source>Label</source>
        <translation>Etiqueta</translation>
    </message>
</context>
<context>
    <name>VERDLabelPropDialogUI</name>
    <message>
        <source>Label properties</source>
        <translation>Propiedades de la etiqueta</translation>
    </message>
    <message>
        <source>Label</source>
        <translation>Etiqueta</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
</context>
<context>
    <name>VERDLanguage</name>
    <message>
        <source>Default</source>
        <translation>Por defecto</translation>
    </message>
    <message>
        <source>Abkhazian</source>
        <translation>Abjasio</translation>
    </message>
    <message>
        <source>Afar</source>
        <translation>Afar</translation>
    </message>
    <message>
        <source>Afrikaans</source>
        <translation>Afrikáans</translation>
    </message>
    <message>
        <source>Akan</source>
        <translation>Akan</translation>
    </message>
    <message>
        <source>Albanian</source>
        <translation>Albanés</translation>
    </message>
    <message>
        <source>Amharic</source>
        <translation>Amárico</translation>
    </message>
    <message>
        <source>Arabic</source>
        <translation>Árabe</translation>
    </message>
    <message>
        <source>Aragonese</source>
        <translation>Aragonés</translation>
    </message>
    <message>
        <source>Armenian</source>
        <translation>Armenio</translation>
    </message>
    <message>
        <source>Assamese</source>
        <translation>Asamés</translation>
    </message>
    <message>
        <source>Avaric</source>
        <translation>Avar</translation>
    </message>
    <message>
        <source>Avestan</source>
        <translation>Avéstico</translation>
    </message>
    <message>
        <source>Aymara</source>
        <translation>Aimara</translation>
    </message>
    <message>
        <source>Azerbaijani</source>
        <translation>Azerí</translation>
    </message>
    <message>
        <source>Bambara</source>
        <translation>Bambara</translation>
    </message>
    <message>
        <source>Bashkir</source>
        <translation>Baskir</translation>
    </message>
    <message>
        <source>Basque</source>
        <translation>Euskera</translation>
    </message>
    <message>
        <source>Belarusian</source>
        <translation>Bielorruso</translation>
    </message>
    <message>
        <source>Bengali</source>
        <translation>Bengalí</translation>
    </message>
    <message>
        <source>Bihari</source>
        <translation>Biharí</translation>
    </message>
    <message>
        <source>Bislama</source>
        <translation>Bislama</translation>
    </message>
    <message>
        <source>Bosnian</source>
        <translation>Bosnio</translation>
    </message>
    <message>
        <source>Breton</source>
        <translation>Bretón</translation>
    </message>
    <message>
        <source>Bulgarian</source>
        <translation>Búlgaro</translation>
    </message>
    <message>
        <source>Burmese</source>
        <translation>Birmano</translation>
    </message>
    <message>
        <source>Catalan, Valencian</source>
        <translation>Catalán, valenciano</translation>
    </message>
    <message>
        <source>Central Khmer</source>
        <translation>Jemer</translation>
    </message>
    <message>
        <source>Chamorro</source>
        <translation>Chamorro</translation>
    </message>
    <message>
        <source>Chechen</source>
        <translation>Checheno</translation>
    </message>
    <message>
        <source>Chichewa, Chewa, Nyanja</source>
        <translation>Chichewa</translation>
    </message>
    <message>
        <source>Chinese</source>
        <translation>Chino</translation>
    </message>
    <message>
        <source>Chuvash</source>
        <translation>Chuvasio</translation>
    </message>
    <message>
        <source>Cornish</source>
        <translation>Córnico</translation>
    </message>
    <message>
        <source>Corsican</source>
        <translation>Corso</translation>
    </message>
    <message>
        <source>Cree</source>
        <translation>Cree</translation>
    </message>
    <message>
        <source>Croatian</source>
        <translation>Croata</translation>
    </message>
    <message>
        <source>Czech</source>
        <translation>Checo</translation>
    </message>
    <message>
        <source>Danish</source>
        <translation>Danés</translation>
    </message>
    <message>
        <source>Divehi, Dhivehi, Maldivian</source>
        <translation>Maldivo</translation>
    </message>
    <message>
        <source>Dutch, Flemish</source>
        <translation>Neerlandés, flamenco</translation>
    </message>
    <message>
        <source>Dzongkha</source>
        <translation>Dzongkha</translation>
    </message>
    <message>
        <source>English</source>
        <translation>Inglés</translation>
    </message>
    <message>
        <source>Esperanto</source>
        <translation>Esperanto</translation>
    </message>
    <message>
        <source>Estonian</source>
        <translation>Estonio</translation>
    </message>
    <message>
        <source>Ewe</source>
        <translation>Ewe</translation>
    </message>
    <message>
        <source>Faroese</source>
        <translation>Feroés</translation>
    </message>
    <message>
        <source>Fijian</source>
        <translation>Fiyiano</translation>
    </message>
    <message>
        <source>Finnish</source>
        <translation>Finés</translation>
    </message>
    <message>
        <source>French</source>
        <translation>Francés</translation>
    </message>
    <message>
        <source>Fulah</source>
        <translation>Fula</translation>
    </message>
    <message>
        <source>Gaelic, Scottish Gaelic</source>
        <translation>Gaélico escocés</translation>
    </message>
    <message>
        <source>Galician</source>
        <translation>Gallego</translation>
    </message>
    <message>
        <source>Ganda</source>
        <translation>Ganda</translation>
    </message>
    <message>
        <source>Georgian</source>
        <translation>Georgiano</translation>
    </message>
    <message>
        <source>German</source>
        <translation>Alemán</translation>
    </message>
    <message>
        <source>Guaraní</source>
        <translation>Guaraní</translation>
    </message>
    <message>
        <source>Gujarati</source>
        <translation>Guyaratí</translation>
    </message>
    <message>
        <source>Haitian, Haitian Creole</source>
        <translation>Haitiano, criollo haitiano</translation>
    </message>
    <message>
        <source>Hausa</source>
        <translation>Hausa</translation>
    </message>
    <message>
        <source>Hebrew</source>
        <translation>Hebreo</translation>
    </message>
    <message>
        <source>Hindi</source>
        <translation>Hindi</translation>
    </message>
    <message>
        <source>Hiri Motu</source>
        <translation>Hiri Motu</translation>
    </message>
    <message>
        <source>Hungarian</source>
        <translation>Húngaro</translation>
    </message>
    <message>
        <source>Icelandic</source>
        <translation>Islandés</translation>
    </message>
    <message>
        <source>Ido</source>
        <translation>Ido</translation>
    </message>
    <message>
        <source>Igbo</source>
        <translation>Igbo</translation>
    </message>
    <message>
        <source>Indonesian</source>
        <translation>Indonesio</translation>
    </message>
    <message>
        <source>Interlingua (IALA)</source>
        <translation>Interlingua (IALA)</translation>
    </message>
    <message>
        <source>Interlingue, Occidental</source>
        <translation>Interlingue</translation>
    </message>
    <message>
        <source>Inuktitut</source>
        <translation>Inuktitut</translation>
    </message>
    <message>
        <source>Inupiaq</source>
        <translation>Inupiak</translation>
    </message>
    <message>
        <source>Irish</source>
        <translation>Irlandés</translation>
    </message>
    <message>
        <source>Italian</source>
        <translation>Italiano</translation>
    </message>
    <message>
        <source>Japanese</source>
        <translation>Japonés</translation>
    </message>
    <message>
        <source>Javanese</source>
        <translation>Javanés</translation>
    </message>
    <message>
        <source>Kalaallisut, Greenlandic</source>
        <translation>Groenlandés</translation>
    </message>
    <message>
        <source>Kannada</source>
        <translation>Canarés</translation>
    </message>
    <message>
        <source>Kanuri</source>
        <translation>Kanuri</translation>
    </message>
    <message>
        <source>Kashmiri</source>
        <translation>Cachemir</translation>
    </message>
    <message>
        <source>Kazakh</source>
        <translation>Kazajo</translation>
    </message>
    <message>
        <source>Kikuyu, Gikuyu</source>
        <translation>Kikuyu</translation>
    </message>
    <message>
        <source>Kinyarwanda</source>
        <translation>Kinyarwanda</translation>
    </message>
    <message>
        <source>Kirghiz, Kyrgyz</source>
        <translation>Kirguís</translation>
    </message>
    <message>
        <source>Komi</source>
        <translation>Komi</translation>
    </message>
    <message>
        <source>Kongo</source>
        <translation>Kongo</translation>
    </message>
    <message>
        <source>Korean</source>
        <translation>Coreano</translation>
    </message>
    <message>
        <source>Kurdish</source>
        <translation>Kurdo</translation>
    </message>
    <message>
        <source>Kwanyama, Kuanyama</source>
        <translation>Kuanyama</translation>
    </message>
    <message>
        <source>Lao</source>
        <translation>Laosiano</translation>
    </message>
    <message>
        <source>Latin</source>
        <translation>Latín</translation>
    </message>
    <message>
        <source>Latvian</source>
        <translation>Letón</translation>
    </message>
    <message>
        <source>Limburgish, Limburgan, Limburger</source>
        <translation>Limburgués</translation>
    </message>
    <message>
        <source>Lingala</source>
        <translation>Lingala</translation>
    </message>
    <message>
        <source>Lithuanian</source>
        <translation>Lituano</translation>
    </message>
    <message>
        <source>Luba-Katanga</source>
        <translation>Luba-Katanga</translation>
    </message>
    <message>
        <source>Luxembourgish, Letzeburgesch</source>
        <translation>Luxemburgués</translation>
    </message>
    <message>
        <source>Macedonian</source>
        <translation>Macedonio</translation>
    </message>
    <message>
        <source>Malagasy</source>
        <translation>Malgache</translation>
    </message>
    <message>
        <source>Malay</source>
        <translation>Malayo</translation>
    </message>
    <message>
        <source>Malayalam</source>
        <translation>Malayalam</translation>
    </message>
    <message>
        <source>Maltese</source>
        <translation>Maltés</translation>
    </message>
    <message>
        <source>Manx</source>
        <translation>Manés</translation>
    </message>
    <message>
        <source>Māori</source>
        <translation>Maorí</translation>
    </message>
    <message>
        <source>Marathi</source>
        <translation>Maratí</translation>
    </message>
    <message>
        <source>Marshallese</source>
        <translation>Marshalés</translation>
    </message>
    <message>
        <source>Modern Greek</source>
        <translation>Griego moderno</translation>
    </message>
    <message>
        <source>Modern Hebrew</source>
        <translation>Hebreo moderno</translation>
    </message>
    <message>
        <source>Mongolian</source>
        <translation>Mongol</translation>
    </message>
    <message>
        <source>Nauru</source>
        <translation>Nauruano</translation>
    </message>
    <message>
        <source>Navajo, Navaho</source>
        <translation>Navajo</translation>
    </message>
    <message>
        <source>Ndonga</source>
        <translation>Ndonga</translation>
    </message>
    <message>
        <source>Nepali</source>
        <translation>Nepalí</translation>
    </message>
    <message>
        <source>North Ndebele</source>
        <translation>Ndebele del norte</translation>
    </message>
    <message>
        <source>Northern Sami</source>
        <translation>Sami del norte</translation>
    </message>
    <message>
        <source>Norwegian</source>
        <translation>Noruego</translation>
    </message>
    <message>
        <source>Norwegian Bokmål</source>
        <translation>Noruego bokmål</translation>
    </message>
    <message>
        <source>Norwegian Nynorsk</source>
        <translation>Noruego nynorsk</translation>
    </message>
    <message>
        <source>Occitan (after 1500)</source>
        <translation>Occitano (desde 1500)</translation>
    </message>
    <message>
        <source>Ojibwa</source>
        <translation>Ojibwa</translation>
    </message>
    <message>
        <source>Oriya</source>
        <translation>Oriya</translation>
    </message>
    <message>
        <source>Oromo</source>
        <translation>Oromo</translation>
    </message>
    <message>
        <source>Ossetian, Ossetic</source>
        <translation>Osetio</translation>
    </message>
    <message>
        <source>Pāli</source>
        <translation>Pali</translation>
    </message>
    <message>
        <source>Panjabi, Punjabi</source>
        <translation>Panyabí</translation>
    </message>
    <message>
        <source>Pashto, Pushto</source>
        <translation>Pastún</translation>
    </message>
    <message>
        <source>Persian</source>
        <translation>Persa</translation>
    </message>
    <message>
        <source>Polish</source>
        <translation>Polaco</translation>
    </message>
    <message>
        <source>Portuguese</source>
        <translation>Portugués</translation>
    </message>
    <message>
        <source>Quechua</source>
        <translation>Quechua</translation>
    </message>
    <message>
        <source>Romanian, Moldavian, Moldovan</source>
        <translation>Rumano, moldavo</translation>
    </message>
    <message>
        <source>Romansh</source>
        <translation>Romanche</translation>
    </message>
    <message>
        <source>Rundi</source>
        <translation>Kirundi</translation>
    </message>
    <message>
        <source>Russian</source>
        <translation>Ruso</translation>
    </message>
    <message>
        <source>Samoan</source>
        <translation>Samoano</translation>
    </message>
    <message>
        <source>Sango</source>
        <translation>Sango</translation>
    </message>
    <message>
        <source>Sanskrit</source>
        <translation>Sánscrito</translation>
    </message>
    <message>
        <source>Sardinian</source>
        <translation>Sardo</translation>
    </message>
    <message>
        <source>Serbian</source>
        <translation>Serbio</translation>
    </message>
    <message>
        <source>Shona</source>
        <translation>Shona</translation>
    </message>
    <message>
        <source>Sichuan Yi, Nuosu</source>
        <translation>Yi de Sichuan</translation>
    </message>
    <message>
        <source>Sindhi</source>
        <translation>Sindhi</translation>
    </message>
    <message>
        <source>Sinhala, Sinhalese</source>
        <translation>Cingalés</translation>
    </message>
    <message>
        <source>Slavic, Old Slavonic</source>
        <translation>Eslavo antiguo</translation>
    </message>
    <message>
        <source>Slovak</source>
        <translation>Eslovaco</translation>
    </message>
    <message>
        <source>Slovene</source>
        <translation>Esloveno</translation>
    </message>
    <message>
        <source>Somali</source>
        <translation>Somalí</translation>
    </message>
    <message>
        <source>South Ndebele</source>
        <translation>Ndebele del sur</translation>
    </message>
    <message>
        <source>Southern Sotho</source>
        <translation>Sesoto</translation>
    </message>
    <message>
        <source>Spanish, Castilian</source>
        <translation>Español, castellano</translation>
    </message>
    <message>
        <source>Sundanese</source>
        <translation>Sundanés</translation>
    </message>
    <message>
        <source>Swahili</source>
        <translation>Suajili</translation>
    </message>
    <message>
        <source>Swati</source>
        <translation>Suazi</translation>
    </message>
    <message>
        <source>Swedish</source>
        <translation>Sueco</translation>
    </message>
    <message>
        <source>Tagalog</source>
        <translation>Tagalo</translation>
    </message>
    <message>
        <source>Tahitian</source>
        <translation>Tahitiano</translation>
    </message>
    <message>
        <source>Tajik</source>
        <translation>Tayiko</translation>
    </message>
    <message>
        <source>Tamil</source>
        <translation>Tamil</translation>
    </message>
    <message>
        <source>Tatar</source>
        <translation>Tártaro</translation>
    </message>
    <message>
        <source>Telugu</source>
        <translation>Telugu</translation>
    </message>
    <message>
        <source>Thai</source>
        <translation>Tailandés</translation>
    </message>
    <message>
        <source>Tibetan</source>
        <translation>Tibetano</translation>
    </message>
    <message>
        <source>Tigrinya</source>
        <translation>Tigriña</translation>
    </message>
    <message>
        <source>Tonga (Tonga Islands)</source>
        <translation>Tongano</translation>
    </message>
    <message>
        <source>Tsonga</source>
        <translation>Tsonga</translation>
    </message>
    <message>
        <source>Tswana</source>
        <translation>Setsuana</translation>
    </message>
    <message>
        <source>Turkish</source>
        <translation>Turco</translation>
    </message>
    <message>
        <source>Turkmen</source>
        <translation>Turcomano</translation>
    </message>
    <message>
        <source>Twi</source>
        <translation>Twi</translation>
    </message>
    <message>
        <source>Uighur, Uyghur</source>
        <translation>Uigur</translation>
    </message>
    <message>
        <source>Ukrainian</source>
        <translation>Ucraniano</translation>
    </message>
    <message>
        <source>Urdu</source>
        <translation>Urdu</translation>
    </message>
    <message>
        <source>Uzbek</source>
        <translation>Uzbeco</translation>
    </message>
    <message>
        <source>Venda</source>
        <translation>Venda</translation>
    </message>
    <message>
        <source>Vietnamese</source>
        <translation>Vietnamita</translation>
    </message>
    <message>
        <source>Volapük</source>
        <translation>Volapük</translation>
    </message>
    <message>
        <source>Walloon</source>
        <translation>Valón</translation>
    </message>
    <message>
        <source>Welsh</source>
        <translation>Galés</translation>
    </message>
    <message>
        <source>Western Frisian</source>
        <translation>Frisón occidental</translation>
    </message>
    <message>
        <source>Wolof</source>
        <translation>Wolof</translation>
    </message>
    <message>
        <source>Xhosa</source>
        <translation>Xhosa</translation>
    </message>
    <message>
        <source>Yiddish</source>
        <translation>Yidis</translation>
    </message>
    <message>
        <source>Yoruba</source>
        <translation>Yoruba</translation>
    </message>
    <message>
        <source>Zhuang, Chuang</source>
        <translation>Zhuang</translation>
    </message>
    <message>
        <source>Zulu</source>
        <translation>Zulú</translation>
    </message>
</context>
<context>
    <name>VERDLineStyleCombo</name>
    <message>
        <source>No pen</source>
        <translation>Sin línea</translation>
    </message>
    <message>
        <source>Solid</source>
        <translation>Sólido</translation>
    </message>
    <message>
        <source>Dash</source>
        <translation>Rayas</translation>
    </message>
    <message>
        <source>Dot</source>
        <translation>Puntos</translation>
    </message>
    <message>
        <source>Dash dot</source>
        <translation>Raya y punto</translation>
    </message>
    <message>
        <source>Dash dot dot</source>
        <translation>Raya y dos puntos</translation>
    </message>
    <message>
        <source>Custom dash</source>
        <translation>Rayas a medida</translation>
    </message>
</context>
<context>
    <name>VERDLineStyleEditor</name>
    <message>
        <source>Enabled</source>
        <translation>Activo</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
</context>
<context>
    <name>VERDListDialog</name>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>The ID %1 is used more than once.</source>
        <translation>El ID %1 se usa más de una vez.</translation>
    </message>
    <message>
        <source>Remove warning</source>
        <translation>Confirmar eliminación</translation>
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
    <message>
        <source>Report error</source>
        <translation>Error en el informe</translation>
    </message>
    <message>
        <source>Save to PDF file</source>
        <translation>Guardar en un fichero PDF</translation>
    </message>
    <message>
        <source>Pdf file (*.pdf)</source>
        <translation>Fichero PDF (*.pdf)</translation>
    </message>
    <message>
        <source>Save to SVG file(s)</source>
        <translation>Guardar en ficheros SVG</translation>
    </message>
    <message>
        <source>Svg files (*.svg)</source>
        <translation>Ficheros SVG (*.svg)</translation>
    </message>
    <message>
        <source>Save to Image file(s)</source>
        <translation>Guardar en ficheros de imagen</translation>
    </message>
    <message>
        <source>Images (*.png *.jpg *.jpeg *.bmp *.ppm *.tiff)</source>
        <translation>Imágenes (*.png *.jpg *.jpeg *.bmp *.ppm *.tiff)</translation>
    </message>
    <message>
        <source>Save to Text file</source>
        <translation>Guardar en un fichero de texto</translation>
    </message>
    <message>
        <source>Text file (*.txt *.html *.htm *.xml *.xls *.csv)</source>
        <translation>Fichero de texto (*.txt *.html *.htm *.xml *.xls *.csv)</translation>
    </message>
    <message>
        <source>Save to HTML file</source>
        <translation>Guardar en un fichero HTML</translation>
    </message>
    <message>
        <source>Html file (*.html)</source>
        <translation>Fichero HTML (*.html)</translation>
    </message>
    <message>
        <source>Save to XLS file</source>
        <translation>Guardar en un fichero XLS</translation>
    </message>
    <message>
        <source>Xls file (*.xls *.html)</source>
        <translation>Fichero XLS (*.xls *.html)</translation>
    </message>
    <message>
        <source>Get parameter</source>
        <translation>Valor del parámetro</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Report runtime: %1 ms</source>
        <translation>Duración del informe: %1 ms</translation>
    </message>
    <message>
        <source>Barcode error</source>
        <translation>Error en el código de barras</translation>
    </message>
    <message>
        <source>Zint executable is not found.</source>
        <translation>No se encuentra el programa Zint.</translation>
    </message>
</context>
<context>
    <name>VERDOneColumn</name>
    <message>
        <source>To calculate, write: &lt;% %1 %&gt;</source>
        <translation>Para calcular, escriba: &lt;% %1 %&gt;</translation>
    </message>
    <message>
        <source>To calculate, give the field the source &quot;Script expression&quot;.</source>
        <translation>Para calcular, dé al campo el origen &quot;Expresión de script&quot;.</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Aviso</translation>
    </message>
    <message>
        <source>Of &quot;%1&quot; only %2 is taken.</source>
        <translation>De &quot;%1&quot; solo se toma %2.</translation>
    </message>
</context>
<context>
    <name>VERDOpenFromDBDialogUI</name>
    <message>
        <source>Open report from database</source>
        <translation>Abrir informe de una base de datos</translation>
    </message>
    <message>
        <source>Connection</source>
        <translation>Conexión</translation>
    </message>
    <message>
        <source>Used connection:</source>
        <translation>Conexión:</translation>
    </message>
    <message>
        <source>Report location</source>
        <translation>Ubicación del informe</translation>
    </message>
    <message>
        <source>Table name:</source>
        <translation>Tabla:</translation>
    </message>
    <message>
        <source>Report column name:</source>
        <translation>Columna del informe:</translation>
    </message>
    <message>
        <source>Key column name:</source>
        <translation>Columna de la clave:</translation>
    </message>
    <message>
        <source>Key value / ID:</source>
        <translation>Valor de la clave / ID:</translation>
    </message>
</context>
<context>
    <name>VERDPageDialog</name>
    <message>
        <source>Label size must be valid, please set label settings correctly.</source>
        <translation>Indique un ancho y un alto válidos para las etiquetas.</translation>
    </message>
    <message>
        <source>Please name the table of contents file without a folder. It is written into %1.</source>
        <translation>Dé al fichero del índice un nombre sin carpeta. Se escribe en %1.</translation>
    </message>
    <message>
        <source>Please set the number of label rows and columns.</source>
        <translation>Indique el número de filas y de columnas de etiquetas.</translation>
    </message>
    <message>
        <source>In label mode the headers and footers are not allowed sections.</source>
        <translation>Un informe de etiquetas no puede tener cabeceras ni pies.</translation>
    </message>
    <message>
        <source>Settings error</source>
        <translation>Error de configuración</translation>
    </message>
    <message>
        <source>Items beyond the edge of the new page, neither shown nor printed: %1.
A wider page brings them back.</source>
        <translation>Elementos más allá del borde de la nueva página, que ni se ven ni se imprimen: %1.
Una página más ancha los recupera.</translation>
    </message>
</context>
<context>
    <name>VERDPageDialogUI</name>
    <message>
        <source>Report and page settings</source>
        <translation>Configuración del informe y de la página</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>General options</source>
        <translation>Opciones generales</translation>
    </message>
    <message>
        <source>Report name</source>
        <translation>Nombre del informe</translation>
    </message>
    <message>
        <source>Report type</source>
        <translation>Tipo de informe</translation>
    </message>
    <message>
        <source>Report</source>
        <translation>Informe</translation>
    </message>
    <message>
        <source>Text document</source>
        <translation>Documento de texto</translation>
    </message>
    <message>
        <source>Label</source>
        <translation>Etiquetas</translation>
    </message>
    <message>
        <source>File encoding</source>
        <translation>Codificación del fichero</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>Color de fondo</translation>
    </message>
    <message>
        <source>Default Font</source>
        <translation>Fuente por defecto</translation>
    </message>
    <message>
        <source>Font family</source>
        <translation>Familia</translation>
    </message>
    <message>
        <source>Point size</source>
        <translation>Tamaño</translation>
    </message>
    <message>
        <source>Style</source>
        <translation>Estilo</translation>
    </message>
    <message>
        <source>Bold</source>
        <translation>Negrita</translation>
    </message>
    <message>
        <source>Italic</source>
        <translation>Cursiva</translation>
    </message>
    <message>
        <source>Underline</source>
        <translation>Subrayado</translation>
    </message>
    <message>
        <source>Strikeout</source>
        <translation>Tachado</translation>
    </message>
    <message>
        <source>Working mode</source>
        <translation>Funcionamiento</translation>
    </message>
    <message>
        <source>Double pass mode</source>
        <translation>Doble pasada</translation>
    </message>
    <message>
        <source>Data trimming</source>
        <translation>Los pies muestran el último registro impreso</translation>
    </message>
    <message>
        <source>Subreports start on new page</source>
        <translation>Los subinformes empiezan en página nueva</translation>
    </message>
    <message>
        <source>Update current data source variables only</source>
        <translation>Actualizar solo las variables del origen en curso</translation>
    </message>
    <message>
        <source>Page size and margins</source>
        <translation>Tamaño y márgenes</translation>
    </message>
    <message>
        <source>Page size</source>
        <translation>Tamaño de página</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Tamaño</translation>
    </message>
    <message>
        <source>Width</source>
        <translation>Ancho</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Alto</translation>
    </message>
    <message>
        <source>Endless paper</source>
        <translation>Papel continuo</translation>
    </message>
    <message>
        <source>Margins</source>
        <translation>Márgenes</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Superior</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Inferior</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>Izquierdo</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>Derecho</translation>
    </message>
    <message>
        <source>Orientation</source>
        <translation>Orientación</translation>
    </message>
    <message>
        <source>Portrait</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Landscape</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Sections</source>
        <translation>Secciones</translation>
    </message>
    <message>
        <source>Headers and footers</source>
        <translation>Cabeceras y pies</translation>
    </message>
    <message>
        <source>Page header</source>
        <translation>Cabecera de página</translation>
    </message>
    <message>
        <source>Report header</source>
        <translation>Cabecera del informe</translation>
    </message>
    <message>
        <source>Page footer</source>
        <translation>Pie de página</translation>
    </message>
    <message>
        <source>Report footer</source>
        <translation>Pie del informe</translation>
    </message>
    <message>
        <source>Zone settings</source>
        <translation>Zonas</translation>
    </message>
    <message>
        <source>Zone spacing:</source>
        <translation>Separación entre zonas:</translation>
    </message>
    <message>
        <source>Page break is allowed between zones</source>
        <translation>Permitir el salto de página entre zonas</translation>
    </message>
    <message>
        <source>Language</source>
        <translation>Idiomas</translation>
    </message>
    <message>
        <source>Report languages</source>
        <translation>Idiomas del informe</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Up</source>
        <translation>Subir</translation>
    </message>
    <message>
        <source>Down</source>
        <translation>Bajar</translation>
    </message>
    <message>
        <source>Multi language role if missing translation</source>
        <translation>Cuando falta una traducción</translation>
    </message>
    <message>
        <source>Use default language</source>
        <translation>Usar el idioma por defecto</translation>
    </message>
    <message>
        <source>Leave blank</source>
        <translation>Dejar en blanco</translation>
    </message>
    <message>
        <source>HTML options</source>
        <translation>HTML</translation>
    </message>
    <message>
        <source>Body style options</source>
        <translation>Estilo del cuerpo</translation>
    </message>
    <message>
        <source>General head options</source>
        <translation>Opciones generales de la cabecera</translation>
    </message>
    <message>
        <source>Table of contents</source>
        <translation>Índice</translation>
    </message>
    <message>
        <source>Generation</source>
        <translation>Generación</translation>
    </message>
    <message>
        <source>Generate table of contents file</source>
        <translation>Generar el fichero del índice</translation>
    </message>
    <message>
        <source>Reset table of contents before generation</source>
        <translation>Vaciar el índice antes de generarlo</translation>
    </message>
    <message>
        <source>Include group headers</source>
        <translation>Incluir las cabeceras de grupo</translation>
    </message>
    <message>
        <source>Include group footers</source>
        <translation>Incluir los pies de grupo</translation>
    </message>
    <message>
        <source>Include details</source>
        <translation>Incluir los detalles</translation>
    </message>
    <message>
        <source>Include report header</source>
        <translation>Incluir la cabecera del informe</translation>
    </message>
    <message>
        <source>Include report footer</source>
        <translation>Incluir el pie del informe</translation>
    </message>
    <message>
        <source>Output file</source>
        <translation>Fichero de salida</translation>
    </message>
    <message>
        <source>Table of contents file name:</source>
        <translation>Fichero del índice:</translation>
    </message>
    <message>
        <source>Label size</source>
        <translation>Tamaño de la etiqueta</translation>
    </message>
    <message>
        <source>Width:</source>
        <translation>Ancho:</translation>
    </message>
    <message>
        <source>Height:</source>
        <translation>Alto:</translation>
    </message>
    <message>
        <source>Gaps</source>
        <translation>Separaciones</translation>
    </message>
    <message>
        <source>Horizontal gap:</source>
        <translation>Horizontal:</translation>
    </message>
    <message>
        <source>Vertical gap:</source>
        <translation>Vertical:</translation>
    </message>
    <message>
        <source>Dimension</source>
        <translation>Dimensiones</translation>
    </message>
    <message>
        <source>Number of rows:</source>
        <translation>Número de filas:</translation>
    </message>
    <message>
        <source>Number of columns:</source>
        <translation>Número de columnas:</translation>
    </message>
    <message>
        <source>Direction</source>
        <translation>Dirección</translation>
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
        <source>Custom data</source>
        <translation>Datos propios</translation>
    </message>
    <message>
        <source>Custom report data:</source>
        <translation>Datos propios del informe:</translation>
    </message>
</context>
<context>
    <name>VERDPanelButtonsUI</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Move up</source>
        <translation>Subir</translation>
    </message>
    <message>
        <source>Move down</source>
        <translation>Bajar</translation>
    </message>
</context>
<context>
    <name>VERDParameterDialogUI</name>
    <message>
        <source>Parameters</source>
        <translation>Parámetros</translation>
    </message>
</context>
<context>
    <name>VERDParameterEditor</name>
    <message>
        <source>Open parameter file</source>
        <translation>Abrir fichero de parámetros</translation>
    </message>
</context>
<context>
    <name>VERDParameterEditorUI</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Name</source>
        <translation>Nombre</translation>
    </message>
    <message>
        <source>Value</source>
        <translation>Valor</translation>
    </message>
    <message>
        <source>Load from file...</source>
        <translation>Cargar de un fichero...</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
</context>
<context>
    <name>VERDPreferencesDialog</name>
    <message>
        <source>Open Directory</source>
        <translation>Abrir carpeta</translation>
    </message>
</context>
<context>
    <name>VERDPreferencesDialogUI</name>
    <message>
        <source>Preferences</source>
        <translation>Preferencias</translation>
    </message>
    <message>
        <source>Report editor</source>
        <translation>Editor de informes</translation>
    </message>
    <message>
        <source>Default font</source>
        <translation>Fuente por defecto</translation>
    </message>
    <message>
        <source>Family</source>
        <translation>Familia</translation>
    </message>
    <message>
        <source>Point size</source>
        <translation>Tamaño</translation>
    </message>
    <message>
        <source>Font sample</source>
        <translation>Muestra</translation>
    </message>
    <message>
        <source>Default grid</source>
        <translation>Cuadrícula por defecto</translation>
    </message>
    <message>
        <source>Visible</source>
        <translation>Visible</translation>
    </message>
    <message>
        <source>Grid X</source>
        <translation>Paso X</translation>
    </message>
    <message>
        <source>Snap to grid</source>
        <translation>Ajustar a la cuadrícula</translation>
    </message>
    <message>
        <source>Grid Y</source>
        <translation>Paso Y</translation>
    </message>
    <message>
        <source>Reset grid</source>
        <translation>Restablecer cuadrícula</translation>
    </message>
    <message>
        <source>Default item sizes</source>
        <translation>Tamaño por defecto de los elementos</translation>
    </message>
    <message>
        <source>Field width</source>
        <translation>Ancho del campo</translation>
    </message>
    <message>
        <source> px</source>
        <translation> px</translation>
    </message>
    <message>
        <source>Field text</source>
        <translation>Texto del campo</translation>
    </message>
    <message>
        <source>Field height</source>
        <translation>Alto del campo</translation>
    </message>
    <message>
        <source>Files and paths</source>
        <translation>Ficheros y carpetas</translation>
    </message>
    <message>
        <source>Default directories</source>
        <translation>Carpetas por defecto</translation>
    </message>
    <message>
        <source>Report directory:</source>
        <translation>Informes:</translation>
    </message>
    <message>
        <source>Output directory:</source>
        <translation>Salida:</translation>
    </message>
    <message>
        <source>Template directory:</source>
        <translation>Plantillas:</translation>
    </message>
    <message>
        <source>Zint directory:</source>
        <translation>Zint:</translation>
    </message>
    <message>
        <source>Counters</source>
        <translation>Contadores</translation>
    </message>
    <message>
        <source>Output file counter:</source>
        <translation>Contador de ficheros de salida:</translation>
    </message>
    <message>
        <source>HTML Output</source>
        <translation>Salida HTML</translation>
    </message>
    <message>
        <source>Sections build from one table</source>
        <translation>Las secciones forman una sola tabla</translation>
    </message>
    <message>
        <source>Sections build from multiple tables</source>
        <translation>Las secciones forman varias tablas</translation>
    </message>
    <message>
        <source>CSS file:</source>
        <translation>Fichero CSS:</translation>
    </message>
    <message>
        <source>Misc</source>
        <translation>Varios</translation>
    </message>
    <message>
        <source>Miscellaneous</source>
        <translation>Varios</translation>
    </message>
    <message>
        <source>Open report windows maximized</source>
        <translation>Abrir maximizadas las ventanas de los informes</translation>
    </message>
    <message>
        <source>Encode stored database connection passwords</source>
        <translation>Codificar las contraseñas guardadas de las conexiones</translation>
    </message>
    <message>
        <source>Printer</source>
        <translation>Impresora</translation>
    </message>
    <message>
        <source>Printer resolution</source>
        <translation>Resolución</translation>
    </message>
    <message>
        <source>High resolution</source>
        <translation>Alta resolución</translation>
    </message>
    <message>
        <source>Screen resolution</source>
        <translation>Resolución de pantalla</translation>
    </message>
    <message>
        <source>Printer DPI</source>
        <translation>Puntos por pulgada</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Default printer name</source>
        <translation>Impresora por defecto</translation>
    </message>
    <message>
        <source>Print without printer dialog</source>
        <translation>Imprimir sin el diálogo de impresión</translation>
    </message>
    <message>
        <source>Custom</source>
        <translation>Personalizado</translation>
    </message>
    <message>
        <source>Custom settings:</source>
        <translation>Ajustes personalizados:</translation>
    </message>
</context>
<context>
    <name>VERDPrintWhenPanelUI</name>
    <message>
        <source>Identify</source>
        <translation>Identificación</translation>
    </message>
    <message>
        <source>Item ID:</source>
        <translation>ID del elemento:</translation>
    </message>
    <message>
        <source>Zone ID:</source>
        <translation>ID de zona:</translation>
    </message>
    <message>
        <source>Function ID:</source>
        <translation>ID de función:</translation>
    </message>
    <message>
        <source>Print when</source>
        <translation>Imprimir si</translation>
    </message>
    <message>
        <source>Print when expression:</source>
        <translation>Condición para imprimir:</translation>
    </message>
    <message>
        <source>Print only when expression is true</source>
        <translation>Solo se imprime cuando la expresión es verdadera</translation>
    </message>
    <message>
        <source>HTML</source>
        <translation>HTML</translation>
    </message>
    <message>
        <source>HTML Options:</source>
        <translation>Opciones de HTML:</translation>
    </message>
    <message>
        <source>Dynamic position</source>
        <translation>Posición dinámica</translation>
    </message>
    <message>
        <source>X pos:</source>
        <translation>Posición X:</translation>
    </message>
    <message>
        <source>Width:</source>
        <translation>Ancho:</translation>
    </message>
    <message>
        <source>Offset mode</source>
        <translation>Como desplazamiento</translation>
    </message>
    <message>
        <source>Y pos:</source>
        <translation>Posición Y:</translation>
    </message>
    <message>
        <source>Height:</source>
        <translation>Alto:</translation>
    </message>
    <message>
        <source>Dynamic style</source>
        <translation>Estilo dinámico</translation>
    </message>
    <message>
        <source>Fill color:</source>
        <translation>Color de relleno:</translation>
    </message>
    <message>
        <source>Line color:</source>
        <translation>Color de línea:</translation>
    </message>
    <message>
        <source>Line width:</source>
        <translation>Grosor de línea:</translation>
    </message>
    <message>
        <source>TOC</source>
        <translation>Índice</translation>
    </message>
    <message>
        <source>Table of contents descriptor:</source>
        <translation>Entrada en el índice:</translation>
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
    <name>VERDRunnerDialog</name>
    <message>
        <source>Run</source>
        <translation>Ejecutar</translation>
    </message>
</context>
<context>
    <name>VERDRunnerDialogUI</name>
    <message>
        <source>Run report</source>
        <translation>Ejecutar el informe</translation>
    </message>
    <message>
        <source>Report output</source>
        <translation>Salida del informe</translation>
    </message>
    <message>
        <source>VERadizo preview</source>
        <translation>Vista previa de VERadizo</translation>
    </message>
    <message>
        <source>Qt print preview</source>
        <translation>Vista previa de impresión de Qt</translation>
    </message>
    <message>
        <source>Printer</source>
        <translation>Impresora</translation>
    </message>
    <message>
        <source>PDF file</source>
        <translation>Fichero PDF</translation>
    </message>
    <message>
        <source>SVG file(s)</source>
        <translation>Ficheros SVG</translation>
    </message>
    <message>
        <source>Image file(s)</source>
        <translation>Ficheros de imagen</translation>
    </message>
    <message>
        <source>HTML file</source>
        <translation>Fichero HTML</translation>
    </message>
    <message>
        <source>Excel file</source>
        <translation>Fichero de Excel</translation>
    </message>
    <message>
        <source>Text file</source>
        <translation>Fichero de texto</translation>
    </message>
    <message>
        <source>Batch mode</source>
        <translation>Por lotes</translation>
    </message>
    <message>
        <source>Run reports in batch mode</source>
        <translation>Ejecutar los informes en un lote</translation>
    </message>
    <message>
        <source>Parameters</source>
        <translation>Parámetros</translation>
    </message>
    <message>
        <source>Settings</source>
        <translation>Ajustes</translation>
    </message>
    <message>
        <source>Page range:</source>
        <translation>Intervalo de páginas:</translation>
    </message>
</context>
<context>
    <name>VERDScriptDialog</name>
    <message>
        <source>Script editor dialog</source>
        <translation>Editor de scripts</translation>
    </message>
    <message>
        <source>Scripts</source>
        <translation>Scripts</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Script ID:</source>
        <translation>ID del script:</translation>
    </message>
    <message>
        <source>Expression builder...</source>
        <translation>Generador de expresiones...</translation>
    </message>
    <message>
        <source>Are you sure to remove script %1?</source>
        <translation>¿Seguro que quiere quitar el script %1?</translation>
    </message>
</context>
<context>
    <name>VERDSectionDialogUI</name>
    <message>
        <source>Report section settings</source>
        <translation>Configuración de la sección</translation>
    </message>
    <message>
        <source>Section</source>
        <translation>Sección</translation>
    </message>
    <message>
        <source>Section type:</source>
        <translation>Tipo de sección:</translation>
    </message>
    <message>
        <source>Section ID:</source>
        <translation>ID de la sección:</translation>
    </message>
    <message>
        <source>Dimension</source>
        <translation>Dimensiones</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Alto</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Break tolerance:</source>
        <translation>Tolerancia de salto:</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>Altura automática</translation>
    </message>
    <message>
        <source>Hide section if content is blank</source>
        <translation>Ocultar la sección si no tiene contenido</translation>
    </message>
    <message>
        <source>Break to next page if singular</source>
        <translation>Pasar a la página siguiente si queda sola</translation>
    </message>
    <message>
        <source>Starts on new page</source>
        <translation>Empieza en página nueva</translation>
    </message>
    <message>
        <source>Anchor to page footer</source>
        <translation>Anclar al pie de página</translation>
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
<context>
    <name>VERDSetZoneDialog</name>
    <message>
        <source>Zone set dialog</source>
        <translation>Asignar zona</translation>
    </message>
    <message>
        <source>Zone set</source>
        <translation>Zona</translation>
    </message>
    <message>
        <source>Zone ID:</source>
        <translation>ID de zona:</translation>
    </message>
</context>
<context>
    <name>VERDShapePropDialogUI</name>
    <message>
        <source>Shape properties</source>
        <translation>Propiedades de la forma</translation>
    </message>
    <message>
        <source>Alignment</source>
        <translation>Alineación</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>Altura automática</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>Anclar a la derecha</translation>
    </message>
    <message>
        <source>Adjust height to section</source>
        <translation>Ajustar la altura a la sección</translation>
    </message>
    <message>
        <source>Adjust height to zone</source>
        <translation>Ajustar la altura a la zona</translation>
    </message>
    <message>
        <source>Adjust height to page footer</source>
        <translation>Ajustar la altura al pie de página</translation>
    </message>
    <message>
        <source>Rounded corners</source>
        <translation>Esquinas redondeadas</translation>
    </message>
    <message>
        <source>X Round value</source>
        <translation>Redondeo horizontal</translation>
    </message>
    <message>
        <source>Y Round value</source>
        <translation>Redondeo vertical</translation>
    </message>
</context>
<context>
    <name>VERDShapePropertyManager</name>
    <message>
        <source>Line &amp;color...</source>
        <translation>&amp;Color de la línea...</translation>
    </message>
    <message>
        <source>Fill &amp;color...</source>
        <translation>&amp;Color del relleno...</translation>
    </message>
</context>
<context>
    <name>VERDSpecTextOptWidget</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Text options</source>
        <translation>Opciones del texto</translation>
    </message>
    <message>
        <source>Vertical alignment</source>
        <translation>Alineación vertical</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Arriba</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>Centro</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Abajo</translation>
    </message>
    <message>
        <source>Character length</source>
        <translation>Número de caracteres</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Rotation angle</source>
        <translation>Ángulo de giro</translation>
    </message>
    <message>
        <source>Fill character</source>
        <translation>Carácter de relleno</translation>
    </message>
    <message>
        <source>Letter options</source>
        <translation>Opciones de las letras</translation>
    </message>
    <message>
        <source>Capitalization</source>
        <translation>Mayúsculas</translation>
    </message>
    <message>
        <source>Mixed case</source>
        <translation>Como se escribe</translation>
    </message>
    <message>
        <source>All uppercase</source>
        <translation>Todo en mayúsculas</translation>
    </message>
    <message>
        <source>All lowercase</source>
        <translation>Todo en minúsculas</translation>
    </message>
    <message>
        <source>Small caps</source>
        <translation>Versalitas</translation>
    </message>
    <message>
        <source>Capitalize</source>
        <translation>Iniciales en mayúscula</translation>
    </message>
    <message>
        <source>Letter spacing</source>
        <translation>Espacio entre letras</translation>
    </message>
    <message>
        <source>px</source>
        <translation> px</translation>
    </message>
</context>
<context>
    <name>VERDSqlConnectionDialogUI</name>
    <message>
        <source>Database connections</source>
        <translation>Conexiones a bases de datos</translation>
    </message>
    <message>
        <source>Connections</source>
        <translation>Conexiones</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Connection properties</source>
        <translation>Propiedades de la conexión</translation>
    </message>
    <message>
        <source>Database driver</source>
        <translation>Controlador</translation>
    </message>
    <message>
        <source>Connection name</source>
        <translation>Nombre de la conexión</translation>
    </message>
    <message>
        <source>Host name (IP address)</source>
        <translation>Servidor (dirección IP)</translation>
    </message>
    <message>
        <source>Database name</source>
        <translation>Base de datos</translation>
    </message>
    <message>
        <source>Username</source>
        <translation>Usuario</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Contraseña</translation>
    </message>
    <message>
        <source>Port</source>
        <translation>Puerto</translation>
    </message>
    <message>
        <source>Default</source>
        <translation>Por defecto</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Status</source>
        <translation>Estado</translation>
    </message>
    <message>
        <source>Connect</source>
        <translation>Conectar</translation>
    </message>
</context>
<context>
    <name>VERDTableItemDialog</name>
    <message>
        <source>Table settings</source>
        <translation>Propiedades de la tabla</translation>
    </message>
    <message>
        <source>Table Options</source>
        <translation>Opciones de la tabla</translation>
    </message>
    <message>
        <source>Item model ID:</source>
        <translation>ID del modelo:</translation>
    </message>
    <message>
        <source>Table view ID:</source>
        <translation>ID de la vista:</translation>
    </message>
    <message>
        <source>Cell spacing:</source>
        <translation>Espacio entre celdas:</translation>
    </message>
    <message>
        <source>Visibility and Align</source>
        <translation>Visibilidad y alineación</translation>
    </message>
    <message>
        <source>Show horizontal header</source>
        <translation>Mostrar la cabecera horizontal</translation>
    </message>
    <message>
        <source>Pin to left</source>
        <translation>Anclar a la izquierda</translation>
    </message>
    <message>
        <source>Show vertical header</source>
        <translation>Mostrar la cabecera vertical</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>Anclar a la derecha</translation>
    </message>
    <message>
        <source>Show cell borders</source>
        <translation>Mostrar los bordes de las celdas</translation>
    </message>
    <message>
        <source>Force aspect ratio</source>
        <translation>Forzar las proporciones</translation>
    </message>
    <message>
        <source>Elided text mode</source>
        <translation>Abreviar los textos largos</translation>
    </message>
    <message>
        <source>Hidden rows:</source>
        <translation>Filas ocultas:</translation>
    </message>
    <message>
        <source>Hidden columns:</source>
        <translation>Columnas ocultas:</translation>
    </message>
</context>
<context>
    <name>VERDTestDataWindow</name>
    <message>
        <source>Test data editor</source>
        <translation>Editor de datos de prueba</translation>
    </message>
    <message>
        <source>Save warning</source>
        <translation>Aviso al guardar</translation>
    </message>
    <message>
        <source>&apos;%1&apos; has been modified.
Do you want to save your changes?</source>
        <translation>Se ha modificado &apos;%1&apos;.
¿Desea guardar los cambios?</translation>
    </message>
    <message>
        <source>Open test data file</source>
        <translation>Abrir un fichero de datos de prueba</translation>
    </message>
    <message>
        <source>Test data files (*.xml)</source>
        <translation>Ficheros de datos de prueba (*.xml)</translation>
    </message>
    <message>
        <source>An error occured while opening %1.</source>
        <translation>Se ha producido un error al abrir %1.</translation>
    </message>
    <message>
        <source>Line: %1 Column: %2</source>
        <translation>Línea: %1 Columna: %2</translation>
    </message>
    <message>
        <source>Open error</source>
        <translation>Error al abrir</translation>
    </message>
    <message>
        <source>Save As</source>
        <translation>Guardar como</translation>
    </message>
    <message>
        <source>Cannot write file %1:
%2</source>
        <translation>No se puede escribir el fichero %1:
%2</translation>
    </message>
    <message>
        <source>testdata%1</source>
        <translation>datos%1</translation>
    </message>
    <message>
        <source>Are you sure to remove test data %1?</source>
        <translation>¿Quiere eliminar los datos de prueba %1?</translation>
    </message>
    <message>
        <source>Remove warning</source>
        <translation>Confirmar eliminación</translation>
    </message>
    <message>
        <source>col%1</source>
        <translation>col%1</translation>
    </message>
    <message>
        <source>Select text file</source>
        <translation>Seleccionar un fichero de texto</translation>
    </message>
    <message>
        <source>Text files (*.txt)</source>
        <translation>Ficheros de texto (*.txt)</translation>
    </message>
</context>
<context>
    <name>VERDTestDataWindowUI</name>
    <message>
        <source>ID (name):</source>
        <translation>ID (nombre):</translation>
    </message>
    <message>
        <source>Datasource type:</source>
        <translation>Tipo de origen de datos:</translation>
    </message>
    <message>
        <source>String list (QStringList)</source>
        <translation>Lista de textos (QStringList)</translation>
    </message>
    <message>
        <source>Item model (QStandardItemModel)</source>
        <translation>Modelo de elementos (QStandardItemModel)</translation>
    </message>
    <message>
        <source>String parameter (QString)</source>
        <translation>Parámetro de texto (QString)</translation>
    </message>
    <message>
        <source>Column separator:</source>
        <translation>Separador de columnas:</translation>
    </message>
    <message>
        <source>Tab</source>
        <translation>Tabulador</translation>
    </message>
    <message>
        <source>Enabled / Add to report</source>
        <translation>Activo / Añadir al informe</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Archivo</translation>
    </message>
    <message>
        <source>Operations</source>
        <translation>Operaciones</translation>
    </message>
    <message>
        <source>File toolbar</source>
        <translation>Barra de archivo</translation>
    </message>
    <message>
        <source>Operations toolbar</source>
        <translation>Barra de operaciones</translation>
    </message>
    <message>
        <source>Test data list:</source>
        <translation>Datos de prueba:</translation>
    </message>
    <message>
        <source>&amp;New</source>
        <translation>&amp;Nuevo</translation>
    </message>
    <message>
        <source>&amp;Open</source>
        <translation>&amp;Abrir</translation>
    </message>
    <message>
        <source>Open test data file</source>
        <translation>Abrir un fichero de datos de prueba</translation>
    </message>
    <message>
        <source>&amp;Save</source>
        <translation>&amp;Guardar</translation>
    </message>
    <message>
        <source>Save as...</source>
        <translation>Guardar como...</translation>
    </message>
    <message>
        <source>Close</source>
        <translation>Cerrar</translation>
    </message>
    <message>
        <source>Add new data table</source>
        <translation>Añadir una tabla de datos</translation>
    </message>
    <message>
        <source>Remove data table</source>
        <translation>Eliminar la tabla de datos</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Añadir una fila</translation>
    </message>
    <message>
        <source>Insert row</source>
        <translation>Insertar una fila</translation>
    </message>
    <message>
        <source>Remove row</source>
        <translation>Eliminar la fila</translation>
    </message>
    <message>
        <source>Add column</source>
        <translation>Añadir una columna</translation>
    </message>
    <message>
        <source>Insert column</source>
        <translation>Insertar una columna</translation>
    </message>
    <message>
        <source>Remove column</source>
        <translation>Eliminar la columna</translation>
    </message>
    <message>
        <source>Load content from file...</source>
        <translation>Cargar el contenido de un fichero...</translation>
    </message>
</context>
<context>
    <name>VERDTextOutputTemplateSelect</name>
    <message>
        <source>Text output template</source>
        <translation>Plantilla de la salida de texto</translation>
    </message>
    <message>
        <source>Text output template file:</source>
        <translation>Fichero de la plantilla:</translation>
    </message>
    <message>
        <source>Template files</source>
        <translation>Ficheros de plantilla</translation>
    </message>
</context>
<context>
    <name>VERDTextPropDialog</name>
    <message>
        <source>Select html file</source>
        <translation>Elegir un fichero HTML</translation>
    </message>
    <message>
        <source>Text files (*.html *.txt *.xml *.csv)</source>
        <translation>Ficheros de texto (*.html *.txt *.xml *.csv)</translation>
    </message>
</context>
<context>
    <name>VERDTextPropDialogUI</name>
    <message>
        <source>Text properties</source>
        <translation>Propiedades del texto</translation>
    </message>
    <message>
        <source>Text source</source>
        <translation>Origen del texto</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>HTML code</source>
        <translation>Código HTML</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>Altura automática</translation>
    </message>
    <message>
        <source>Default size and margins</source>
        <translation>Tamaño y márgenes por defecto</translation>
    </message>
    <message>
        <source>Use system font settings</source>
        <translation>Usar la fuente del sistema</translation>
    </message>
    <message>
        <source>Markdown conversion</source>
        <translation>Convertir de Markdown</translation>
    </message>
    <message>
        <source>Break to page</source>
        <translation>Partir entre páginas</translation>
    </message>
    <message>
        <source>Adjust size in designer</source>
        <translation>Ajustar el tamaño en el diseñador</translation>
    </message>
    <message>
        <source>Plain text</source>
        <translation>Texto sin formato</translation>
    </message>
    <message>
        <source>Template mode</source>
        <translation>Modo plantilla</translation>
    </message>
    <message>
        <source>Size correction</source>
        <translation>Corregir el tamaño</translation>
    </message>
    <message>
        <source>Pin to right</source>
        <translation>Anclar a la derecha</translation>
    </message>
</context>
<context>
    <name>VERDTextPropertyManager</name>
    <message>
        <source>&amp;Bold</source>
        <translation>&amp;Negrita</translation>
    </message>
    <message>
        <source>&amp;Italic</source>
        <translation>C&amp;ursiva</translation>
    </message>
    <message>
        <source>&amp;Underline</source>
        <translation>&amp;Subrayado</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>Izquierda</translation>
    </message>
    <message>
        <source>Align text to left</source>
        <translation>Alinear el texto a la izquierda</translation>
    </message>
    <message>
        <source>Center</source>
        <translation>Centro</translation>
    </message>
    <message>
        <source>Align text to center horizontally</source>
        <translation>Centrar el texto horizontalmente</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>Derecha</translation>
    </message>
    <message>
        <source>Align text to right</source>
        <translation>Alinear el texto a la derecha</translation>
    </message>
    <message>
        <source>Justify</source>
        <translation>Justificar</translation>
    </message>
    <message>
        <source>Align text to justify</source>
        <translation>Justificar el texto</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Arriba</translation>
    </message>
    <message>
        <source>Align text to top</source>
        <translation>Alinear el texto arriba</translation>
    </message>
    <message>
        <source>Middle</source>
        <translation>En medio</translation>
    </message>
    <message>
        <source>Align text to center vertically</source>
        <translation>Centrar el texto verticalmente</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Abajo</translation>
    </message>
    <message>
        <source>Align text to bottom</source>
        <translation>Alinear el texto abajo</translation>
    </message>
    <message>
        <source>Text &amp;color...</source>
        <translation>&amp;Color del texto...</translation>
    </message>
</context>
<context>
    <name>VERDVariableDialog</name>
    <message>
        <source>ID</source>
        <translation>ID</translation>
    </message>
    <message>
        <source>Expression</source>
        <translation>Expresión</translation>
    </message>
    <message>
        <source>Function</source>
        <translation>Función</translation>
    </message>
    <message>
        <source>Scope</source>
        <translation>Ámbito</translation>
    </message>
    <message>
        <source>Init.val.</source>
        <translation>Valor inicial</translation>
    </message>
    <message>
        <source>var%1</source>
        <translation>var%1</translation>
    </message>
    <message>
        <source>Report</source>
        <translation>Informe</translation>
    </message>
    <message>
        <source>Page</source>
        <translation>Página</translation>
    </message>
    <message>
        <source>Group</source>
        <translation>Grupo</translation>
    </message>
    <message>
        <source>The report still uses the variable %1.
Remove it all the same?</source>
        <translation>El informe todavía usa la variable %1.
¿Eliminarla de todos modos?</translation>
    </message>
    <message>
        <source>Group whose end resets %1:</source>
        <translation>Grupo que reinicia %1 al terminar:</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>%1 is no number.</source>
        <translation>%1 no es un número.</translation>
    </message>
</context>
<context>
    <name>VERDVariableDialogUI</name>
    <message>
        <source>Variable settings</source>
        <translation>Configuración de las variables</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Variable properties</source>
        <translation>Propiedades de la variable</translation>
    </message>
    <message>
        <source>Variable ID</source>
        <translation>ID de la variable</translation>
    </message>
    <message>
        <source>Variable expression</source>
        <translation>Expresión</translation>
    </message>
    <message>
        <source>Function type</source>
        <translation>Función</translation>
    </message>
    <message>
        <source>Reset scope</source>
        <translation>Ámbito de reinicio</translation>
    </message>
    <message>
        <source>Initial value</source>
        <translation>Valor inicial</translation>
    </message>
</context>
<context>
    <name>VERadizo</name>
    <message>
        <source>Report is running (page %1)...</source>
        <translation>Ejecutando el informe (página %1)...</translation>
    </message>
    <message>
        <source>Opening data source: %1</source>
        <translation>Abriendo el origen de datos: %1</translation>
    </message>
    <message>
        <source>Data source opened: %1</source>
        <translation>Origen de datos abierto: %1</translation>
    </message>
    <message>
        <source>No report output defined.</source>
        <translation>No hay ninguna salida definida para el informe.</translation>
    </message>
    <message>
        <source>Parameter %1 cannot be asked for in the background.</source>
        <translation>El parámetro %1 no se puede pedir en segundo plano.</translation>
    </message>
    <message>
        <source>Get parameter</source>
        <translation>Pedir parámetro</translation>
    </message>
    <message>
        <source>Parameter %1 input is cancelled by the user.</source>
        <translation>El usuario ha cancelado la entrada del parámetro %1.</translation>
    </message>
    <message>
        <source>Cannot open file %1</source>
        <translation>No se puede abrir el fichero %1</translation>
    </message>
    <message>
        <source>File is not writable: %1</source>
        <translation>No se puede escribir en el fichero: %1</translation>
    </message>
</context>
<context>
    <name>VERadizoBarcodeRenderer</name>
    <message>
        <source>Barcode error</source>
        <translation>Error en el código de barras</translation>
    </message>
    <message>
        <source>Invalid SVG stream</source>
        <translation>Documento SVG no válido</translation>
    </message>
</context>
<context>
    <name>VERadizoConditionalFormat</name>
    <message>
        <source>Invalid tag or missing colon at line %1</source>
        <translation>Etiqueta no válida o faltan los dos puntos en la línea %1</translation>
    </message>
    <message>
        <source>Error in script expression at line %1: %2</source>
        <translation>Error en el script de la línea %1: %2</translation>
    </message>
    <message>
        <source>Invalid tag: %1</source>
        <translation>Etiqueta no válida: %1</translation>
    </message>
</context>
<context>
    <name>VERadizoCrossTabItem</name>
    <message>
        <source>CROSS TABLE</source>
        <translation>TABLA CRUZADA</translation>
    </message>
    <message>
        <source>The cross table does not fit on the page.</source>
        <translation>La tabla cruzada no cabe en la página.</translation>
    </message>
    <message>
        <source>%1 has no column %2.</source>
        <translation>%1 no tiene la columna %2.</translation>
    </message>
</context>
<context>
    <name>VERadizoDataFormat</name>
    <message>
        <source>true</source>
        <translation>Sí</translation>
    </message>
    <message>
        <source>false</source>
        <translation>No</translation>
    </message>
</context>
<context>
    <name>VERadizoDataSourceRelation</name>
    <message>
        <source>Invalid child data source, &quot;%1&quot; parent id not found</source>
        <translation>Origen de datos hijo no válido: no se encuentra su padre &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Could not open data source relation at data source %1</source>
        <translation>No se puede abrir la relación del origen de datos %1</translation>
    </message>
</context>
<context>
    <name>VERadizoDirector</name>
    <message>
        <source>Cannot open datasource &quot;%1&quot;
Error: %2</source>
        <translation>No se puede abrir el origen de datos &quot;%1&quot;
Error: %2</translation>
    </message>
    <message>
        <source>Invalid section size: %1</source>
        <translation>Tamaño de sección no válido: %1</translation>
    </message>
    <message>
        <source>Report process cancelled.</source>
        <translation>Se ha cancelado el informe.</translation>
    </message>
    <message>
        <source>Report header is too large.</source>
        <translation>La cabecera del informe es demasiado grande.</translation>
    </message>
    <message>
        <source>Report footer is too large.</source>
        <translation>El pie del informe es demasiado grande.</translation>
    </message>
    <message>
        <source>The report has no detail section.</source>
        <translation>El informe no tiene sección de detalle.</translation>
    </message>
    <message>
        <source>The current report does not support this output type.</source>
        <translation>Este informe no admite este tipo de salida.</translation>
    </message>
    <message>
        <source>No datasource is defined.</source>
        <translation>No hay ningún origen de datos definido.</translation>
    </message>
    <message>
        <source>Labels need at least one row and one column.</source>
        <translation>Las etiquetas necesitan al menos una fila y una columna.</translation>
    </message>
    <message>
        <source>Detail section is too large.</source>
        <translation>La sección de detalle es demasiado grande.</translation>
    </message>
    <message>
        <source>The report has more than %1 pages.</source>
        <translation>El informe tiene más de %1 páginas.</translation>
    </message>
    <message>
        <source>Page header is too large.</source>
        <translation>La cabecera de página es demasiado grande.</translation>
    </message>
    <message>
        <source>Page footer is too large.</source>
        <translation>El pie de página es demasiado grande.</translation>
    </message>
    <message>
        <source>Invalid group column or expression: %1
Group ID: %2
Value: %3</source>
        <translation>Columna o expresión de grupo no válida: %1
Grupo: %2
Valor: %3</translation>
    </message>
    <message>
        <source>Variable error in %1</source>
        <translation>Error en la variable %1</translation>
    </message>
    <message>
        <source>Data not found in datasource: %1</source>
        <translation>No hay datos en el origen: %1</translation>
    </message>
    <message>
        <source>Too much processed data records. Endless loop is probably happening.</source>
        <translation>Demasiados registros procesados. Probablemente es un bucle sin fin.</translation>
    </message>
    <message>
        <source>Cross-Tab item is unsupported in zones.</source>
        <translation>Una tabla cruzada no puede estar en una zona.</translation>
    </message>
    <message>
        <source>The datasource &quot;%1&quot; of the detail &quot;%2&quot; does not exist.</source>
        <translation>No existe el origen de datos &quot;%1&quot; del detalle &quot;%2&quot;.</translation>
    </message>
    <message>
        <source>%1 has more records than %2, beside which it prints: the rest is missing.</source>
        <translation>%1 tiene más registros que %2, a cuyo lado se imprime: falta el resto.</translation>
    </message>
    <message>
        <source>The datasource &quot;%1&quot; can&apos;t follow &quot;%2&quot;: nothing of it is printed. Let it open at the beginning of the report.</source>
        <translation>La fuente de datos &quot;%1&quot; no puede seguir a &quot;%2&quot;: no se imprime nada de ella. Debe abrirse al empezar el informe.</translation>
    </message>
    <message>
        <source>Of %1 only the first record is read: %2 does not go through it. It needs a detail of its own.</source>
        <translation>De %1 sólo se lee el primer registro: %2 no la recorre. Necesita un detalle propio.</translation>
    </message>
</context>
<context>
    <name>VERadizoEvaluator</name>
    <message>
        <source>Expression refers to itself: %1</source>
        <translation>La expresión se refiere a sí misma: %1</translation>
    </message>
    <message>
        <source>File not found: &lt;i&gt;%1&lt;/i&gt;</source>
        <translation>No se encuentra el fichero: &lt;i&gt;%1&lt;/i&gt;</translation>
    </message>
    <message>
        <source>A script of the report does not end.</source>
        <translation>Un script del informe no termina.</translation>
    </message>
    <message>
        <source>The result of a script keeps producing scripts.</source>
        <translation>El resultado de un script no deja de producir otros scripts.</translation>
    </message>
    <message>
        <source>There is no such variable.</source>
        <translation>No existe esa variable.</translation>
    </message>
    <message>
        <source>There is no column %1.</source>
        <translation>No existe la columna %1.</translation>
    </message>
</context>
<context>
    <name>VERadizoGraphItem</name>
    <message>
        <source>CUSTOM DRAWING (%1)</source>
        <translation>DIBUJO PERSONALIZADO (%1)</translation>
    </message>
</context>
<context>
    <name>VERadizoHttpClient</name>
    <message>
        <source>Download canceled.</source>
        <translation>Descarga cancelada.</translation>
    </message>
    <message>
        <source>Download failed: %1.</source>
        <translation>Ha fallado la descarga: %1.</translation>
    </message>
    <message>
        <source>redirection to %1 refused</source>
        <translation>se ha rechazado la redirección a %1</translation>
    </message>
    <message>
        <source>Authentication required: %1 at %2</source>
        <translation>Se requiere autenticación: %1 en %2</translation>
    </message>
</context>
<context>
    <name>VERadizoImageItem</name>
    <message>
        <source>IMAGE (%1)</source>
        <translation>IMAGEN (%1)</translation>
    </message>
</context>
<context>
    <name>VERadizoImageOutput</name>
    <message>
        <source>There is no picture of that size and format</source>
        <translation>No se puede crear una imagen de ese tamaño y formato</translation>
    </message>
    <message>
        <source>The report is longer than %1 pixels</source>
        <translation>El informe mide más de %1 píxeles</translation>
    </message>
    <message>
        <source>Unsupported image format</source>
        <translation>Formato de imagen no admitido</translation>
    </message>
</context>
<context>
    <name>VERadizoItemModelDataSource</name>
    <message>
        <source>Item model not found. Data source ID: %1 Model ID: %2</source>
        <translation>No se encuentra el modelo. Origen de datos: %1 Modelo: %2</translation>
    </message>
</context>
<context>
    <name>VERadizoOutput</name>
    <message>
        <source>Cannot write file %1:
%2.</source>
        <translation>No se puede escribir el fichero %1:
%2.</translation>
    </message>
    <message>
        <source>No file name specified</source>
        <translation>No se ha indicado el nombre del fichero</translation>
    </message>
</context>
<context>
    <name>VERadizoPageOption</name>
    <message>
        <source>Untitled</source>
        <translation>Sin título</translation>
    </message>
</context>
<context>
    <name>VERadizoPreviewWindow</name>
    <message>
        <source>Open report file</source>
        <translation>Abrir un fichero de informe</translation>
    </message>
    <message>
        <source>Ctrl+O</source>
        <translation>Ctrl+O</translation>
    </message>
    <message>
        <source>&amp;About</source>
        <translation>Acerca &amp;de</translation>
    </message>
    <message>
        <source>About &amp;Qt</source>
        <translation>Acerca de &amp;Qt</translation>
    </message>
    <message>
        <source>Print the report</source>
        <translation>Imprimir el informe</translation>
    </message>
    <message>
        <source>Print</source>
        <translation>Imprimir</translation>
    </message>
    <message>
        <source>Print report to PDF file</source>
        <translation>Guardar el informe en un fichero PDF</translation>
    </message>
    <message>
        <source>PDF</source>
        <translation>PDF</translation>
    </message>
    <message>
        <source>Print to PDF file</source>
        <translation>Guardar en un fichero PDF</translation>
    </message>
    <message>
        <source>Print report to SVG files</source>
        <translation>Guardar el informe en ficheros SVG</translation>
    </message>
    <message>
        <source>SVG</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Print to SVG files</source>
        <translation>Guardar en ficheros SVG</translation>
    </message>
    <message>
        <source>Print report to XLS/HTML file</source>
        <translation>Guardar el informe en un fichero XLS/HTML</translation>
    </message>
    <message>
        <source>Print to XLS/HTML file</source>
        <translation>Guardar en un fichero XLS/HTML</translation>
    </message>
    <message>
        <source>Zoom in the page</source>
        <translation>Ampliar la página</translation>
    </message>
    <message>
        <source>Zoom in</source>
        <translation>Ampliar</translation>
    </message>
    <message>
        <source>Zoom in page</source>
        <translation>Ampliar la página</translation>
    </message>
    <message>
        <source>Zoom out page</source>
        <translation>Reducir la página</translation>
    </message>
    <message>
        <source>Zoom out</source>
        <translation>Reducir</translation>
    </message>
    <message>
        <source>Original page size</source>
        <translation>Tamaño original de la página</translation>
    </message>
    <message>
        <source>1:1</source>
        <translation>1:1</translation>
    </message>
    <message>
        <source>1:1 size</source>
        <translation>Tamaño 1:1</translation>
    </message>
    <message>
        <source>First page</source>
        <translation>Primera página</translation>
    </message>
    <message>
        <source>First</source>
        <translation>Primera</translation>
    </message>
    <message>
        <source>Go to first page</source>
        <translation>Ir a la primera página</translation>
    </message>
    <message>
        <source>Previous page</source>
        <translation>Página anterior</translation>
    </message>
    <message>
        <source>Previous</source>
        <translation>Anterior</translation>
    </message>
    <message>
        <source>Go to previous page</source>
        <translation>Ir a la página anterior</translation>
    </message>
    <message>
        <source>Next page</source>
        <translation>Página siguiente</translation>
    </message>
    <message>
        <source>Next</source>
        <translation>Siguiente</translation>
    </message>
    <message>
        <source>Go to next page</source>
        <translation>Ir a la página siguiente</translation>
    </message>
    <message>
        <source>Last page</source>
        <translation>Última página</translation>
    </message>
    <message>
        <source>Last</source>
        <translation>Última</translation>
    </message>
    <message>
        <source>Go to final page</source>
        <translation>Ir a la última página</translation>
    </message>
    <message>
        <source>Go to page...</source>
        <translation>Ir a la página...</translation>
    </message>
    <message>
        <source>Go to</source>
        <translation>Ir a</translation>
    </message>
    <message>
        <source>Go to specified page</source>
        <translation>Ir a una página</translation>
    </message>
    <message>
        <source>Close</source>
        <translation>Cerrar</translation>
    </message>
    <message>
        <source>Exit preview</source>
        <translation>Salir de la vista previa</translation>
    </message>
    <message>
        <source>Next report</source>
        <translation>Informe siguiente</translation>
    </message>
    <message>
        <source>Go to next report</source>
        <translation>Ir al informe siguiente</translation>
    </message>
    <message>
        <source>Previous report</source>
        <translation>Informe anterior</translation>
    </message>
    <message>
        <source>Go to previous report</source>
        <translation>Ir al informe anterior</translation>
    </message>
    <message>
        <source>One page</source>
        <translation>Una página</translation>
    </message>
    <message>
        <source>One page mode</source>
        <translation>Ver una página</translation>
    </message>
    <message>
        <source>Two pages</source>
        <translation>Dos páginas</translation>
    </message>
    <message>
        <source>Two pages mode</source>
        <translation>Ver dos páginas</translation>
    </message>
    <message>
        <source>Continous</source>
        <translation>Continua</translation>
    </message>
    <message>
        <source>Continous mode</source>
        <translation>Ver las páginas seguidas</translation>
    </message>
    <message>
        <source>Open VERadizo Intermediate report file</source>
        <translation>Abrir un fichero intermedio de informe de VERadizo</translation>
    </message>
    <message>
        <source>Show the application&apos;s About box</source>
        <translation>Mostrar información sobre la aplicación</translation>
    </message>
    <message>
        <source>Show the Qt library&apos;s About box</source>
        <translation>Mostrar información sobre la biblioteca Qt</translation>
    </message>
    <message>
        <source>&amp;File</source>
        <translation>&amp;Archivo</translation>
    </message>
    <message>
        <source>&amp;View</source>
        <translation>&amp;Ver</translation>
    </message>
    <message>
        <source>&amp;Navigate</source>
        <translation>&amp;Navegar</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Archivo</translation>
    </message>
    <message>
        <source>View</source>
        <translation>Ver</translation>
    </message>
    <message>
        <source>Page: </source>
        <translation>Página: </translation>
    </message>
    <message>
        <source>Navigate</source>
        <translation>Navegar</translation>
    </message>
    <message>
        <source>%1 - %2</source>
        <translation>%1 - %2</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Acerca de</translation>
    </message>
    <message>
        <source>Report Preview</source>
        <translation>Vista previa de informes</translation>
    </message>
    <message>
        <source>Go to page</source>
        <translation>Ir a la página</translation>
    </message>
    <message>
        <source>Page number:</source>
        <translation>Número de página:</translation>
    </message>
    <message>
        <source>Page: %1/%2</source>
        <translation>Página: %1/%2</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1 %</translation>
    </message>
    <message>
        <source>Save PDF File</source>
        <translation>Guardar fichero PDF</translation>
    </message>
    <message>
        <source>Pdf files (*.pdf)</source>
        <translation>Ficheros PDF (*.pdf)</translation>
    </message>
    <message>
        <source>Save to SVG File(s)</source>
        <translation>Guardar en ficheros SVG</translation>
    </message>
    <message>
        <source>Svg files (*.svg)</source>
        <translation>Ficheros SVG (*.svg)</translation>
    </message>
    <message>
        <source>Save to XLS/HTML File</source>
        <translation>Guardar en un fichero XLS/HTML</translation>
    </message>
    <message>
        <source>Xls files (*.xls)</source>
        <translation>Ficheros XLS (*.xls)</translation>
    </message>
    <message>
        <source>Printing report...</source>
        <translation>Imprimiendo el informe...</translation>
    </message>
</context>
<context>
    <name>VERadizoPrinterOutput</name>
    <message>
        <source>No temporary file could be made</source>
        <translation>No se ha podido crear un fichero temporal</translation>
    </message>
    <message>
        <source>No printer is installed.</source>
        <translation>No hay ninguna impresora instalada.</translation>
    </message>
    <message>
        <source>Printer %1 is not available.</source>
        <translation>La impresora %1 no está disponible.</translation>
    </message>
    <message>
        <source>A report that runs in the background cannot open a window.</source>
        <translation>Un informe que se ejecuta en segundo plano no puede abrir ventanas.</translation>
    </message>
</context>
<context>
    <name>VERadizoSQLDataSource</name>
    <message>
        <source>Not a valid SQL statement: %1</source>
        <translation>Sentencia SQL no válida: %1</translation>
    </message>
    <message>
        <source>Database is not connected or invalid in &quot;%1&quot; data source.</source>
        <translation>La base de datos del origen de datos &quot;%1&quot; no está conectada o no es válida.</translation>
    </message>
    <message>
        <source>Database connection ID %1 is already used.</source>
        <translation>El identificador de conexión %1 ya está en uso.</translation>
    </message>
    <message>
        <source>Could not load database driver: %1</source>
        <translation>No se puede cargar el controlador de base de datos: %1</translation>
    </message>
</context>
<context>
    <name>VERadizoSection</name>
    <message>
        <source>Page header</source>
        <translation>Cabecera de página</translation>
    </message>
    <message>
        <source>Page footer</source>
        <translation>Pie de página</translation>
    </message>
    <message>
        <source>Group header [%1.%2]</source>
        <translation>Cabecera de grupo [%1.%2]</translation>
    </message>
    <message>
        <source>Group header</source>
        <translation>Cabecera de grupo</translation>
    </message>
    <message>
        <source>Group footer [%1.%2]</source>
        <translation>Pie de grupo [%1.%2]</translation>
    </message>
    <message>
        <source>Group footer</source>
        <translation>Pie de grupo</translation>
    </message>
    <message>
        <source>Detail [%1]</source>
        <translation>Detalle [%1]</translation>
    </message>
    <message>
        <source>Report header</source>
        <translation>Cabecera del informe</translation>
    </message>
    <message>
        <source>Report footer</source>
        <translation>Pie del informe</translation>
    </message>
    <message>
        <source>Custom section</source>
        <translation>Sección personalizada</translation>
    </message>
</context>
<context>
    <name>VERadizoSource</name>
    <message>
        <source>Report definition XML string is undefined.</source>
        <translation>No se ha indicado el texto XML del informe.</translation>
    </message>
    <message>
        <source>Parse error in file %1 at line %2, column %3:
%4</source>
        <translation>Error al leer el fichero %1 en la línea %2, columna %3:
%4</translation>
    </message>
    <message>
        <source>Cannot open file %1</source>
        <translation>No se puede abrir el fichero %1</translation>
    </message>
    <message>
        <source>Report load sql query is undefined.</source>
        <translation>No se ha indicado la consulta SQL que carga el informe.</translation>
    </message>
    <message>
        <source>No report definition found!</source>
        <translation>No se encuentra la definición del informe.</translation>
    </message>
    <message>
        <source>Report definition is empty!</source>
        <translation>La definición del informe está vacía.</translation>
    </message>
    <message>
        <source>Cannot write file %1:
%2.</source>
        <translation>No se puede escribir el fichero %1:
%2.</translation>
    </message>
    <message>
        <source>Report save sql query is undefined.</source>
        <translation>No se ha indicado la consulta SQL que guarda el informe.</translation>
    </message>
    <message>
        <source>Database is not connected.</source>
        <translation>La base de datos no está conectada.</translation>
    </message>
</context>
<context>
    <name>VERadizoStringListDataSource</name>
    <message>
        <source>No StringList added to datasource</source>
        <translation>El origen de datos no tiene una lista de textos</translation>
    </message>
</context>
<context>
    <name>VERadizoTableItem</name>
    <message>
        <source>TABLE
Model: %1 View: %2</source>
        <translation>TABLA
Modelo: %1 Vista: %2</translation>
    </message>
</context>
<context>
    <name>VERadizoTextDataSource</name>
    <message>
        <source>Cannot open file %1</source>
        <translation>No se puede abrir el fichero %1</translation>
    </message>
</context>
<context>
    <name>VERadizoTextItem</name>
    <message>
        <source>Text data column (%1)</source>
        <translation>Columna de texto (%1)</translation>
    </message>
    <message>
        <source>File (%1)</source>
        <translation>Fichero (%1)</translation>
    </message>
    <message>
        <source>File name column (%1)</source>
        <translation>Columna de nombre de fichero (%1)</translation>
    </message>
    <message>
        <source>Parameter (%1)</source>
        <translation>Parámetro (%1)</translation>
    </message>
    <message>
        <source>URL (%1)</source>
        <translation>URL (%1)</translation>
    </message>
    <message>
        <source>URL column (%1)</source>
        <translation>Columna de URL (%1)</translation>
    </message>
    <message>
        <source>Custom QTextDocument from report-&gt;document()</source>
        <translation>QTextDocument propio de report-&gt;document()</translation>
    </message>
    <message>
        <source>Html text</source>
        <translation>Texto HTML</translation>
    </message>
</context>
<context>
    <name>VERadizoTextOutput</name>
    <message>
        <source>Invalid text output template.</source>
        <translation>La plantilla de salida de texto no es válida.</translation>
    </message>
</context>
<context>
    <name>VERadizoXMLDataSource</name>
    <message>
        <source>Cannot open file %1</source>
        <translation>No se puede abrir el fichero %1</translation>
    </message>
</context>
<context>
    <name>VERadizoXMLDefReader</name>
    <message>
        <source>Invalid datasource type: %1</source>
        <translation>Tipo de origen de datos no válido: %1</translation>
    </message>
</context>
<context>
    <name>VERadizoXMLReader</name>
    <message>
        <source>Uncompatible %1 file version.</source>
        <translation>Versión de fichero %1 no compatible.</translation>
    </message>
</context>
</TS>
