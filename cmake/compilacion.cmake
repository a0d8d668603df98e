set(CMAKE_CXX_STANDARD 17)
set(CMAKE_CXX_STANDARD_REQUIRED ON)
set(CMAKE_CXX_EXTENSIONS ON)                      # __int128 in the decimals
set(CMAKE_POSITION_INDEPENDENT_CODE ON)
set(CMAKE_LINK_DEPENDS_NO_SHARED ON)
set(CMAKE_AUTOMOC ON)
set(CMAKE_AUTORCC ON)
set(CMAKE_AUTORCC_OPTIONS --format-version 1)     # no time stamps: resources stay in the cache
set(CMAKE_AUTOGEN_ORIGIN_DEPENDS OFF)
set(CMAKE_LIBRARY_OUTPUT_DIRECTORY ${CMAKE_BINARY_DIR}/lib)
set(CMAKE_RUNTIME_OUTPUT_DIRECTORY ${CMAKE_BINARY_DIR}/bin)
set(CMAKE_CXX_FLAGS_DEBUG "-O0 -g1")

add_compile_options(-Wall -Wextra -Wno-deprecated-copy -Wno-overloaded-virtual -fdebug-prefix-map=${CMAKE_BINARY_DIR}=.)

# A decimal is written word by word: reading it back as one 16-byte copy waits for both (a third of a formula's time).
# And functions of a library may call their neighbours directly, and read what each thread has of its own, as programs do:
# the libraries are there when a program starts.
add_compile_options("$<$<CONFIG:Release>:-fno-tree-slp-vectorize;-fno-semantic-interposition;-fno-plt;-ftls-model=initial-exec>")

option(ZELT_SANEADORES "Address and undefined-behaviour sanitizers" OFF)
if(ZELT_SANEADORES)
    add_compile_options(-fsanitize=address,undefined -fno-sanitize=vptr -fno-omit-frame-pointer)
    add_link_options(-fsanitize=address,undefined)
endif()
